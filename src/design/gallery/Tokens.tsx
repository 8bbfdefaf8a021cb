/*
 * Builds a page of samples straight from the token tables: a swatch per colour of the design
 * system and of the toolkit, a line of text per typography kind, and an icon per entry of Icons.
 * It maps over the keys of those tables, so an entry added there shows up here without a change.
 */
import { Flex } from '../kelvora-ui/Flex';
import { type IconName, Icons } from '../kelvora-ui/icons';
import { Text } from '../kelvora-ui/Text';
import { colors, type KelvoraColorName, type TypographyKind, typographyFlavours } from '../kelvora-ui/tokens';
import { Flex as ToolkitFlex } from '../ui-toolkit/Flex';
import { colors as toolkitColors, type UiToolkitColorName } from '../ui-toolkit/tokens';
import { Specimen } from './Specimen';

export function Tokens() {
  // Object.keys gives plain strings, hence the casts back to the key types. Toolkit swatches need
  // ToolkitFlex, since their names belong to the other palette.
  return (
    <>
      <Specimen title="Colours of the design system">
        {(Object.keys(colors) as KelvoraColorName[]).map((name) => (
          <Flex key={name} style={{ width: 100 }}>
            <Flex background={name} borderSize={1} borderColor="grey075" style={{ height: 24 }} />
            <Text kind="bodyXXS" ellipsis>
              {name}
            </Text>
          </Flex>
        ))}
      </Specimen>
      <Specimen title="Colours of the toolkit">
        {(Object.keys(toolkitColors) as UiToolkitColorName[]).map((name) => (
          <Flex key={name} style={{ width: 100 }}>
            <ToolkitFlex background={name} borderSize={1} borderColor="gray100" style={{ height: 24 }} />
            <Text kind="bodyXXS" ellipsis>
              {name}
            </Text>
          </Flex>
        ))}
      </Specimen>
      <Specimen title="Texts" column>
        {(Object.keys(typographyFlavours) as TypographyKind[]).map((kind) => (
          <Text key={kind} kind={kind}>
            {kind}: Trova il tuo esperto
          </Text>
        ))}
      </Specimen>
      <Specimen title="Icons">
        {(Object.keys(Icons) as IconName[]).map((name) => {
          // JSX takes a lower-case tag for a built-in element, so the component needs a
          // capitalised variable before it can be drawn.
          const Icon = Icons[name];
          return (
            <Flex key={name} align="center" style={{ width: 100 }}>
              <Icon colorName="black900" />
              <Text kind="bodyXXS" colorName="grey300" ellipsis>
                {name}
              </Text>
            </Flex>
          );
        })}
      </Specimen>
    </>
  );
}

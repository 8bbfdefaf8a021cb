/*
 * Draws one bordered card that is a link as a whole, with a label above and a call to action with
 * an arrow below. Pressing swaps the background and flattens the shadow together, and the tap
 * hands the address to openExternalUrl.
 */
import { Flex } from '@/design/kelvora-ui/Flex';
import { ArrowRight16 } from '@/design/kelvora-ui/icons';
import { Pressable } from '@/design/kelvora-ui/Pressable';
import { Text } from '@/design/kelvora-ui/Text';
import { elevations } from '@/design/kelvora-ui/tokens';
import { openExternalUrl } from '@/legacy/ui/tap/openExternalUrl';

/**
 * RedirectScreen spreads cta and label from the country's texts and adds the url itself.
 */
type Props = { cta: string; label: string; url: string };

/** A card that leads out of the app. Where nothing opens the address, nothing happens. */
export function LinkCard({ cta, label, url }: Props) {
  // The padding at the top belongs to the card, so stacked cards keep their distance without help
  // from the parent.
  return (
    <Flex pt={8}>
      <Pressable labelledByText onPress={() => openExternalUrl({ url })} role="link">
        {({ pressed }) => (
          <Flex
            background={pressed ? 'grey075' : 'white900'}
            borderColor="grey050"
            borderRadius={8}
            borderSize={1}
            p={16}
            style={elevations[pressed ? 'elevation0' : 'elevation1']}
          >
            <Text colorName="grey900" kind="bodySMedium">
              {label}
            </Text>
            <Flex align="center" direction="row" pt={8}>
              <Text colorName="primaryBlue300" kind="bodySMedium">
                {cta}
              </Text>
              <Flex pl={4}>
                <ArrowRight16 colorName="primaryBlue300" />
              </Flex>
            </Flex>
          </Flex>
        )}
      </Pressable>
    </Flex>
  );
}

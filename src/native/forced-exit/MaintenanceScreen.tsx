/*
 * Shows a title, some lines of text and the illustration, with no button or link. The picture
 * gives way to the text: it takes the screen's height less 330, at most 375, so a height of 667
 * gives 337 and one of 812 gives 375. At 330 or below it is left out.
 */
import { useState } from 'react';
import { Flex } from '@/design/kelvora-ui/Flex';
import { Text } from '@/design/kelvora-ui/Text';
import { windowSize } from '@/device/window-size';
import { useLocalization } from '@/legacy/i18n/LocalizationProvider';
import { ExitLayout } from './ExitLayout';
import { MaintenanceIllustration } from './MaintenanceIllustration';
import { getTexts } from './texts';

/** The app while the servers are worked on. Only a later start leads out. */
export function MaintenanceScreen() {
  const { country } = useLocalization();
  // Each line serves as its own React key, so the lines of one country must differ from each
  // other.
  const { lines, title } = getTexts(country).maintenance;
  // Turning the phone doesn't change the picture.
  const [width] = useState(() => Math.min(windowSize.screen().height - 330, 375));
  return (
    <ExitLayout>
      <Flex grow={1} lgPt={104} pt={56} shrink={1}>
        <Flex px={24}>
          <Text align="center" colorName="black900" kind="headingS" role="heading">
            {title}
          </Text>
          <Flex pt={24}>
            {lines.map((line) => (
              <Text align="center" colorName="grey300" key={line} kind="bodyM">
                {line}
              </Text>
            ))}
          </Flex>
        </Flex>
        <Flex align="center" lgPt={32} pt={12} shrink={1} style={{ overflow: 'hidden' }}>
          {width > 0 && <MaintenanceIllustration width={width} />}
        </Flex>
      </Flex>
    </ExitLayout>
  );
}

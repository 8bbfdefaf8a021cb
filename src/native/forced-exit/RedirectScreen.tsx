/*
 * Puts the texts and the picture in the part that stretches, and the two store cards in a panel at
 * the foot. The country decides both the texts and the addresses. The picture gets the screen's
 * height less 470, at most 295: a height of 667 gives 197, and at 470 or below it isn't drawn.
 */
import { useState } from 'react';
import { Flex } from '@/design/kelvora-ui/Flex';
import { SafeArea } from '@/design/kelvora-ui/SafeArea';
import { Text } from '@/design/kelvora-ui/Text';
import { safeArea } from '@/device/safe-area';
import { windowSize } from '@/device/window-size';
import { useLocalization } from '@/legacy/i18n/LocalizationProvider';
import { ExitLayout } from './ExitLayout';
import { LinkCard } from './LinkCard';
import { RedirectIllustration } from './RedirectIllustration';
import { getStoreLinks } from './storeLinks';
import { getTexts } from './texts';

/** The app once two newer ones have replaced it: the way to both. */
export function RedirectScreen() {
  const { country } = useLocalization();
  const { consumer, pro, subtitle, title } = getTexts(country).redirect;
  const links = getStoreLinks(country);
  // Decides who pads the foot of the panel. With an inset the panel adds nothing and leaves the
  // room to SafeArea; at 0 it adds 24 itself, so the two don't add up.
  const { bottom } = safeArea.useInsets();
  // Turning the phone doesn't change the picture.
  const [width] = useState(() => Math.min(windowSize.screen().height - 470, 295));
  return (
    <ExitLayout>
      <Flex grow={1} pt={8} px={24} shrink={1}>
        <Text align="center" colorName="black900" kind="headingS" role="heading">
          {title}
        </Text>
        <Flex pt={8}>
          <Text align="center" colorName="grey300" kind="bodyM">
            {subtitle}
          </Text>
        </Flex>
        <Flex align="center" grow={1} justify="center" shrink={1} style={{ overflow: 'hidden' }}>
          {width > 0 && <RedirectIllustration width={width} />}
        </Flex>
      </Flex>
      <Flex background="primaryBlue050" pb={bottom > 0 ? 0 : 24} pt={16} px={24}>
        <SafeArea edges={['bottom']}>
          <LinkCard {...pro} url={links.pro} />
          <LinkCard {...consumer} url={links.consumer} />
        </SafeArea>
      </Flex>
    </ExitLayout>
  );
}

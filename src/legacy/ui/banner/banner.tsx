import type { PropsWithChildren } from 'react';
import { colors as backgrounds, type ContextualType } from '../../model/slices/toasts';
import { Column, Row } from '../layout/boxes';
import { RowLayout } from '../layout/RowLayout';
import { useViewSize } from '../layout/useViewSize';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import type { TextValues } from '../typography/TranslationHoC';
import { TranslatedBody } from '../typography/translatedTexts';

/** A coloured strip that tells the user something: a wrapper, in it the base, in that the body and maybe an action. */

/** As wide as there is room and as high as its content, whatever it stands in. */
const strip = { grow: 0, shrink: 0 };

export const BannerWrapper = DisplayNameHoC('BannerWrapper')(
  ({ children, hasTopBorderRadius = false }: PropsWithChildren<{ hasTopBorderRadius?: boolean }>) => {
    const corner = useViewSize().viewportIsMedium ? radius : 0;
    const topCorner = hasTopBorderRadius ? corner : 0;
    return (
      <Row
        {...strip}
        style={{
          borderBottomLeftRadius: corner,
          borderBottomRightRadius: corner,
          borderTopLeftRadius: topCorner,
          borderTopRightRadius: topCorner,
          overflow: 'hidden',
          width: '100%',
        }}
      >
        {children}
      </Row>
    );
  },
);

/** Its content stands side by side on wide windows, and one below the other on small ones. */
export const BannerBase = ({ children, type }: PropsWithChildren<{ type: ContextualType }>) => {
  const { viewportIsMedium } = useViewSize();
  return (
    <Column
      {...strip}
      align="center"
      flexDir={viewportIsMedium ? 'row' : 'column'}
      style={{ backgroundColor: colors[backgrounds[type]], padding: viewportIsMedium ? 16 : 8, width: '100%' }}
    >
      {children}
    </Column>
  );
};

export const BannerBody = DisplayNameHoC('BannerBody')(({ children }: PropsWithChildren) => (
  <Column>{children}</Column>
));

/** Left out on small windows. */
export const BannerIcon = DisplayNameHoC('BannerIcon')(({ children }: PropsWithChildren) =>
  useViewSize().viewportIsMedium ? (
    <Column grow={0} shrink={0} style={{ marginRight: 8 }}>
      {children}
    </Column>
  ) : null,
);

type TextProps = { translationId: string; translationValues?: TextValues };

export const BannerText = (props: TextProps) => (
  <TranslatedBody {...props} align={useViewSize().viewportIsMedium ? 'left' : 'center'} colorName="white" />
);

export const BannerAction = DisplayNameHoC('BannerAction')(({ children }: PropsWithChildren) => {
  const { viewportIsMedium } = useViewSize();
  return (
    <Column grow={0} shrink={0} style={viewportIsMedium ? { marginLeft: 8 } : { paddingTop: 8 }}>
      {children}
    </Column>
  );
});

export const BannerContainer = DisplayNameHoC('BannerContainer')(({ children }: PropsWithChildren) => {
  const { viewportIsMedium } = useViewSize();
  return (
    <RowLayout grow={0} style={viewportIsMedium && { paddingLeft: 12, paddingRight: 20 }}>
      {children}
    </RowLayout>
  );
});

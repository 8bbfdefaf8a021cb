import type { ComponentType } from 'react';
import type { TypographyProps } from '../typography/TypographyBase';
import * as texts from '../typography/translatedTexts';
import { TapHoC } from './TapHoC';
import { TapWithRouterHoC } from './TapWithRouterHoC';

/** Makes a link of a text, for one of the wrappers that take taps. */
export const linked = <Props extends TypographyProps>(Text: ComponentType<Props>) => {
  const LinkedText = (props: Props) => <Text {...props} link />;
  return LinkedText;
};

/** Texts of the table that can be pressed. Others are made like them: `TapHoC(linked(Lead))`. */
export const ClickableTranslatedBody = TapHoC(linked(texts.TranslatedBody));
export const ClickableTranslatedBodySmall = TapHoC(linked(texts.TranslatedBodySmall));
export const ClickableTranslatedBodySmallWithRouter = TapWithRouterHoC(linked(texts.TranslatedBodySmall));
export const ClickableTranslatedLeadWithRouter = TapWithRouterHoC(linked(texts.TranslatedLead));

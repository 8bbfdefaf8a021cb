import * as texts from '../typography/translatedTexts';
import { TapHoC } from './TapHoC';
import { TapWithRouterHoC } from './TapWithRouterHoC';

type Text = typeof texts.TranslatedBody;

const linked = (Text: Text) => {
  const LinkedText = (props: Parameters<Text>[0]) => <Text {...props} link />;
  return LinkedText;
};

/** Texts of the table that can be pressed. */
export const ClickableTranslatedBody = TapHoC(linked(texts.TranslatedBody));
export const ClickableTranslatedBodySmall = TapHoC(linked(texts.TranslatedBodySmall));
export const ClickableTranslatedBodySmallWithRouter = TapWithRouterHoC(linked(texts.TranslatedBodySmall));
export const ClickableTranslatedLeadWithRouter = TapWithRouterHoC(linked(texts.TranslatedLead));

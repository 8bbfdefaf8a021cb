/*
 * Wraps text styles in `translated`, so that a twin looks up its `translationId`, passes the
 * result on as the children of the plain style, and draws nothing when there is no text.
 * `DisplaySmall` has no twin here.
 */
import * as texts from './texts';
import { translated } from './translated';

/** The text styles for texts of the table: `<TranslatedBody translationId="global.actions.close" />`. */
export const TranslatedDisplay = translated(texts.Display);
export const TranslatedHeading = translated(texts.Heading);
export const TranslatedHeadingSmall = translated(texts.HeadingSmall);
export const TranslatedLead = translated(texts.Lead);
export const TranslatedBody = translated(texts.Body);
export const TranslatedBodySmall = translated(texts.BodySmall);
export const TranslatedBodySmallBold = translated(texts.BodySmallBold);
export const TranslatedCaption = translated(texts.Caption);
export const TranslatedCaptionSmall = translated(texts.CaptionSmall);

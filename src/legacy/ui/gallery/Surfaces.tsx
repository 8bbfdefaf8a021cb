/*
 * Draws banners, papers, groups, badges, marked texts, dates and prices in several variants.
 * Constant lists drive the loops: shapes and dimensions are read from what the badge module
 * exports and so follow it, while the types are written out by hand. Nothing is kept in state, and
 * the current dates are taken anew at each render.
 */
import { CheckIcon } from '../../svg/icons';
import { SettingsEmptyIllustration } from '../../svg/illustrations/SettingsEmptyIllustration';
import { Badge, badgePaddings, borderTypes } from '../badge/Badge';
import * as banner from '../banner/banner';
import { SecondaryAltButton } from '../buttons/buttons';
import { Column, Row } from '../layout/boxes';
import { MarkdownTranslatedBodySmall } from '../markdown/markdownTexts';
import { Group, GroupLabel } from '../paper/Group';
import { Paper, PaperInner } from '../paper/Paper';
import { colors } from '../theme/colors';
import { Body, Caption } from '../typography/texts';
import { TranslatedBody } from '../typography/translatedTexts';
import { TranslatedDate } from '../values/TranslatedDate';
import { TranslatedHours } from '../values/TranslatedHours';
import { TranslatedPrice } from '../values/TranslatedPrice';
import { Specimen } from './Specimen';

const { BannerAction, BannerBase, BannerBody, BannerIcon, BannerText, BannerWrapper } = banner;
/**
 * The const assertion keeps the four names as literal types, so a comparison with a name outside
 * the list fails to compile. Banners, group labels and badges all loop over it: a fifth entry
 * would add one banner, one label and two badges.
 */
const types = ['ALERT', 'INFO', 'SUCCESS', 'WARNING'] as const;
/**
 * Badge takes a shape as a value of borderTypes but a dimension as a key of badgePaddings, hence
 * values here and keys on the next line.
 */
const shapes = Object.values(borderTypes);
/**
 * Object.keys is typed as returning plain strings, so the cast restores the key names that the
 * dimension prop asks for.
 */
const dimensions = Object.keys(badgePaddings) as (keyof typeof badgePaddings)[];
/**
 * A translation id to be looked up, not the text itself. The banners and both papers share it, so
 * their differences come from the components and not from the content.
 */
const long = 'spa.pages.settings.cardsAndPayments.autorecharge.not.active.description';

/**
 * The banners differ by type so that optional parts are seen both present and absent: INFO alone
 * has the icon and the top radius, ALERT alone lacks the action. For the badges, flatMap joins the
 * pairs into one flat list, four types times two values of reverse making eight. Their keys, such
 * as ALERTfalse and ALERTtrue, include reverse because the two badges of a type would clash
 * without it. Near the end, two dates use the present moment, while the third is fixed and doesn't
 * change with the day.
 */
export const Surfaces = () => (
  <>
    <Specimen column title="Banners">
      {types.map((type) => (
        <BannerWrapper hasTopBorderRadius={type === 'INFO'} key={type}>
          <BannerBase type={type}>
            {type === 'INFO' && (
              <BannerIcon>
                <SettingsEmptyIllustration />
              </BannerIcon>
            )}
            <BannerBody>
              <BannerText translationId={long} />
            </BannerBody>
            {type !== 'ALERT' && (
              <BannerAction>
                <SecondaryAltButton>
                  <TranslatedBody translationId="global.actions.modifyData" />
                </SecondaryAltButton>
              </BannerAction>
            )}
          </BannerBase>
        </BannerWrapper>
      ))}
    </Specimen>
    <Specimen column title="Paper, Group">
      <Paper>
        <PaperInner>
          <TranslatedBody translationId={long} />
        </PaperInner>
      </Paper>
      <Paper borderColorName="red600" forceBorderRadius>
        <PaperInner small>
          <TranslatedBody translationId={long} />
        </PaperInner>
      </Paper>
      <Group>
        {types.map((type) => (
          <GroupLabel checked={type === 'INFO'} key={type}>
            <Body>{type}</Body>
          </GroupLabel>
        ))}
      </Group>
    </Specimen>
    <Specimen title="Badges">
      {types.flatMap((type) =>
        [false, true].map((reverse) => (
          <Badge key={`${type}${reverse}`} reverse={reverse} type={type}>
            <Caption>{type}</Caption>
          </Badge>
        )),
      )}
      {shapes.map((shape) => (
        <Badge key={shape} shape={shape}>
          <Caption>{shape}</Caption>
        </Badge>
      ))}
      {dimensions.map((dimension) => (
        <Badge dimension={dimension} key={dimension}>
          <Caption>{dimension}</Caption>
        </Badge>
      ))}
      <Badge dimension="XSMALL" shape="CIRCLE" type="SUCCESS">
        <CheckIcon fill={colors.white} size={16} />
      </Badge>
    </Specimen>
    <Specimen column title="Marked texts, dates and prices">
      <MarkdownTranslatedBodySmall translationId="domain.requests.education.instructions.options.0" />
      <MarkdownTranslatedBodySmall secondary translationId="spa.pages.merchant.signup.services.testimonial1.quote" />
      <Row>
        <Column>
          <Body>
            <TranslatedDate shortToday value={new Date()} />
          </Body>
          <Body>
            <TranslatedDate relative updateInterval={1} value={new Date()} />
          </Body>
          <Body>
            <TranslatedDate day="2-digit" month="long" value="2026-03-14" weekday="long" year="numeric" />
          </Body>
          <Body>
            <TranslatedHours hours={3} />
          </Body>
          <Body>
            <TranslatedPrice
              currencyFormat="symbol"
              id="global.generic.price.labels.range"
              maximum={2000}
              minimum={10}
            />
          </Body>
        </Column>
      </Row>
    </Specimen>
  </>
);

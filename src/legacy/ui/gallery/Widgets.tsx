/*
 * Shows carousels, maps, lists and two screen parts. The carousels and maps are steered from state
 * held here: each carousel gets its index as a prop and reports the new one when a change ends,
 * and both maps follow a single centre. Tapping the text under the first carousel or under the
 * maps changes the same state from outside, which shows that the widgets follow their props.
 */
import { useState } from 'react';
import { QuoteListIllustration } from '../../svg/illustrations/QuoteListIllustration';
import { SettingsEmptyIllustration } from '../../svg/illustrations/SettingsEmptyIllustration';
import { SuccessCircleIllustration } from '../../svg/illustrations/SuccessCircleIllustration';
import { IllustratedMessageLayout } from '../carousel/IllustratedMessageLayout';
import { SlideCarousel } from '../carousel/SlideCarousel';
import { Column } from '../layout/boxes';
import * as bullets from '../lists/bullets';
import { OrderedList } from '../lists/OrderedList';
import { GeoMap } from '../map/GeoMap';
import { GeoMapPin } from '../map/GeoMapPin';
import { GeoMapRadius } from '../map/GeoMapRadius';
import { ContactSupport } from '../screens/ContactSupport';
import { TopbarTitle } from '../screens/TopbarTitle';
import { ClickableTranslatedBodySmallWithRouter } from '../tap/clickableTexts';
import { colors } from '../theme/colors';
import { Body } from '../typography/texts';
import { Specimen } from './Specimen';

/**
 * Kept outside the component because the centre is compared with it by reference. Built anew on
 * each render, it would no longer equal the object in state, and the label would switch to Roma at
 * the next render.
 */
const milan = { lat: 45.46, lng: 9.19 };
const rome = { lat: 41.9, lng: 12.5 };
/**
 * These are components, not elements, so the loop names its parameter Picture with a capital to
 * use it as a tag. The order never changes, so an index is a stable key.
 */
const pictures = [QuoteListIllustration, SettingsEmptyIllustration, SuccessCircleIllustration];
/**
 * The first sentence is much longer than the others, so an item that wraps can be compared with
 * short ones. Each sentence is also a React key in both lists and must stay unique.
 */
const steps = [
  'Descrivi il lavoro in poche parole, con tutto quello che il professionista deve sapere per farti un prezzo.',
  'Confronta i preventivi.',
  'Scegli.',
];

export const Widgets = () => {
  // Indexes count from 0, so 1 is the middle one of three pictures and leaves a slide on either
  // side. Tapping the text below sets 2, the last picture.
  const [slide, setSlide] = useState(1);
  // Separate from the index above, since the second carousel has a slide for each colour, not
  // three, and moves on its own.
  const [thumbnail, setThumbnail] = useState(0);
  // The index is shown as it is, so the first picture reads "Slide 0".
  const slideName = `Slide ${slide}`;
  // Both maps, the radius and the pin read this one value and so move together. A tap on the city
  // name switches from milan to rome and back.
  const [center, setCenter] = useState(milan);
  // In the second carousel, a slide width of 80 less the right margin of 8 leaves 72 for the
  // colour, the same as its height.
  return (
    <>
      <Specimen column title="SlideCarousel, IllustratedMessageLayout">
        <SlideCarousel
          arrowsCentered
          currentSlideIndex={slide}
          onSlideChangeEnd={({ currentSlideIndex }) => setSlide(currentSlideIndex)}
          showArrows
          showPageIndicator
        >
          {pictures.map((Picture, index) => (
            <IllustratedMessageLayout
              // biome-ignore lint/suspicious/noArrayIndexKey: the pictures stay
              key={index}
              translationId="domain.todos.completeProfile.description.slider.first"
            >
              <Picture />
            </IllustratedMessageLayout>
          ))}
        </SlideCarousel>
        <Body onClick={() => setSlide(2)}>{slideName}</Body>
        <SlideCarousel
          arrowsCentered
          currentSlideIndex={thumbnail}
          onSlideChangeEnd={({ currentSlideIndex }) => setThumbnail(currentSlideIndex)}
          showArrows
          slideWidth={80}
        >
          {Object.entries(colors).map(([name, backgroundColor]) => (
            <Column key={name} style={{ backgroundColor, height: 72, marginRight: 8 }} />
          ))}
        </SlideCarousel>
      </Specimen>
      <Specimen column title="GeoMap">
        <GeoMap center={center} height={170}>
          <GeoMapRadius center={center} radius={3} />
        </GeoMap>
        <GeoMap center={center} height={240} width={256}>
          <GeoMapPin center={center} />
        </GeoMap>
        <Body onClick={() => setCenter(center === milan ? rome : milan)}>{center === milan ? 'Milano' : 'Roma'}</Body>
      </Specimen>
      <Specimen column title="Lists">
        <OrderedList>
          {steps.map((step) => (
            <Body key={step}>{step}</Body>
          ))}
        </OrderedList>
        <bullets.List>
          {steps.map((step) => (
            <bullets.Item key={step}>
              <bullets.Image />
              <bullets.Text>
                <Body>{step}</Body>
              </bullets.Text>
            </bullets.Item>
          ))}
        </bullets.List>
      </Specimen>
      <Specimen column title="TopbarTitle, ContactSupport">
        <TopbarTitle translationId="spa.titles.settings.main" />
        <ContactSupport>
          <ClickableTranslatedBodySmallWithRouter accent translationId="global.actions.contactSupport" />
        </ContactSupport>
      </Specimen>
    </>
  );
};

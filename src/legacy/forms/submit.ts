import { createThunk } from '../model/createThunk';

type Offer = { form: string; submission: () => Promise<void> };

/** The forms on screen. A form may be drawn twice while one screen replaces another. */
const offers = new Set<Offer>();

/** Lets a drawn form be submitted by its name; gives the way to take that back. */
export const offerSubmission = (offer: Offer) => {
  offers.add(offer);
  return () => {
    offers.delete(offer);
  };
};

/** Submits a form from anywhere, a button outside it for example. Settles when the submission has ended. */
export const submit = createThunk((form: string) => async () => {
  await Promise.all([...offers].filter((offer) => offer.form === form).map(({ submission }) => submission()));
})();

import { createThunk } from '../model/createThunk';

type DrawnForm = { form: string; submit: () => Promise<void> };

/** The forms on screen, in the order of their appearance. */
const drawn: DrawnForm[] = [];

/** A screen may lie over another one that draws the same form. Then the later one is meant. */
export const isInFront = (entry: DrawnForm): boolean => drawn.findLast(({ form }) => form === entry.form) === entry;

/** Lets a drawn form be submitted by its name; gives the way to take that back. */
export const offerSubmission = (entry: DrawnForm) => {
  drawn.push(entry);
  return () => {
    drawn.splice(drawn.indexOf(entry), 1);
  };
};

/** Submits a form from anywhere, a button outside it for example. Settles when the submission has ended. */
export const submit = createThunk((form: string) => async () => {
  await drawn.findLast((entry) => entry.form === form)?.submit();
})();

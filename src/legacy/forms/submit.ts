import { createThunk } from '../model/createThunk';

type Submission = () => Promise<void>;

/** The forms on screen. A form may be drawn twice while one screen replaces another. */
const submissions = new Map<string, Set<Submission>>();

/** Lets a drawn form be submitted by its name; gives the way to take that back. */
export const offerSubmission = (form: string, submission: Submission) => {
  const offered = submissions.get(form) ?? new Set();
  submissions.set(form, offered.add(submission));
  return () => {
    offered.delete(submission);
  };
};

/** Submits a form from anywhere, a button outside it for example. Settles when the submission has ended. */
export const submit = createThunk((form: string) => async () => {
  await Promise.all([...(submissions.get(form) ?? [])].map((submission) => submission()));
})();

/** Admits the typographic apostrophe, but not the plain one. */
export const emailPattern = /^[\w.!#$%&*+/=?^`{|}~\u2019-]+@[A-Za-z0-9-]+(?:\.[A-Za-z0-9-]+)*$/;

export const MIN_LENGTH = 3;

/** At least `MIN_LENGTH` characters, none of them a space. */
export const passwordPattern = /^\S{3,}$/;

/** Whether a text is an e-mail address. */
export const validate = (email = ''): boolean => emailPattern.test(email);

export const validatePasswordFormat = (password = ''): boolean => passwordPattern.test(password);

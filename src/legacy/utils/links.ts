export const getTelLink = (number: string): string => `tel:${number}`;

export const getEmailLink = ({ email, subject }: { email: string; subject?: string }): string =>
  subject ? `mailto:${email}?subject=${encodeURIComponent(subject)}` : `mailto:${email}`;

/** For addresses as people type them. One that holds a protocol anywhere stays as it is. */
export const prependProtocolInUrl = (url: string): string => {
  if (!url) {
    throw new Error('Cannot prepend the protocol to an undefined URL');
  }
  return /https?:/.test(url) ? url : `http://${url}`;
};

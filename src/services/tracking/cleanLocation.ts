/** What a query may hold that lets its reader act as the user, or finish a login that the user began. */
const secrets = /(^|[?&#])(altk|code|id_token|login_challenge|state|token)=[^&#]*/g;
const autologinToken = /(\/authentication\/autologin\/)[^/?&#]+/g;
const redirectAddress = /(^|[?&#])redirect_uri=([^&#]*)/g;

const cleanEncodedUrl = (encoded: string): string => {
  try {
    const url = decodeURIComponent(encoded);
    const cleaned = cleanUrl(url);
    return cleaned === url ? encoded : encodeURIComponent(cleaned);
  } catch {
    // What can't be read can't be cleaned.
    return '';
  }
};

/** An address, or any part of one, with the values of its secrets emptied and all else as it was. */
export const cleanUrl = (url: string): string =>
  url
    .replace(secrets, '$1$2=')
    .replace(autologinToken, '$1')
    .replace(
      redirectAddress,
      (_, before: string, address: string) => `${before}redirect_uri=${cleanEncodedUrl(address)}`,
    );

export type LocationParts = { hash: string; pathname: string; search: string };

/** The location as analytics and crash reports may see it. */
export const cleanLocation = ({ hash, pathname, search }: LocationParts): LocationParts => ({
  hash: cleanUrl(hash),
  pathname: cleanUrl(pathname),
  search: cleanUrl(search),
});

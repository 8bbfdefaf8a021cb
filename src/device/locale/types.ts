/** What the device's owner has set. */
export type Locale = {
  /** Two capital letters, if the device names a country. */
  country(): string | null;
  /** IANA name, for example "Europe/Rome". */
  timeZone(): string;
};

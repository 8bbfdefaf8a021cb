/*
 * Defines the price types that a quote can have and the text ids for showing some of them. The
 * `PRICE_UNIT_` types and `PRICE_FIXED_STARTING_FROM` have no text id here, so a lookup must allow
 * for none. `PRICE_NOT_APPLIABLE` leads to an object keyed by role instead of a string, so it
 * needs a second lookup.
 */
import { roles } from '../../roles';

/** The server's spelling, flaws included. */
export const priceTypes = {
  PRICE_FIXED_STARTING_FROM: 'PRICE_FIXED_STARTING_FROM',
  PRICE_UNIT_PER_HOUR: 'PRICE_UNIT_PER_HOUR',
  PRICE_UNIT_PER_HOUR_STARTING_FROM: 'PRICE_UNIT_PER_HOUR_STARTING_FROM',
  PRICE_UNIT_PER_PERSON: 'PRICE_UNIT_PER_PERSON',
  PRICE_UNIT_PER_PERSON_STARTING_FROM: 'PRICE_UNIT_PER_PERSON_STARTING_FROM',
  PRICE_UNIT_PER_SQUARE_METER: 'PRICE_UNIT_PER_SQUARE_METER',
  PRICE_UNIT_PER_SQUARE_METER_STARTING: 'PRICE_UNIT_PER_SQUARE_METER_STARTING',
  PRICE_FIXED: 'PRICE_FIXED',
  PRICE_HOURLY: 'PRICE_HOURLY',
  PRICE_INTERVAL: 'PRICE_INTERVAL',
  PRICE_NOT_APPLIABLE: 'PRICE_NOT_APPLIABLE',
} as const;

/**
 * Keys and values are spelled the same, so the keys can serve as the type of the values.
 */
export type PriceType = keyof typeof priceTypes;

/** Text ids; what stands in place of a missing price depends on who reads it. */
export const priceTypesText = {
  [priceTypes.PRICE_FIXED]: 'global.generic.price.types.fixed',
  [priceTypes.PRICE_HOURLY]: 'global.generic.price.types.hourly',
  [priceTypes.PRICE_INTERVAL]: 'global.generic.price.types.interval',
  [priceTypes.PRICE_NOT_APPLIABLE]: {
    [roles.CUSTOMER]: 'global.generic.price.types.notAppliable.inline',
    [roles.MERCHANT]: 'global.generic.price.types.notAppliable.extended',
  },
} as const;

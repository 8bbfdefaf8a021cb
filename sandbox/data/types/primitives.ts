/** ISO-8601 with offset or "Z". */
export type Instant = string;

export type Uuid = string;

/** The name under which a file is stored; an entity refers to its pictures and documents by it. */
export type FileKey = string;

export type Coordinates = { latitude: number; longitude: number };

export type PriceType = 'PRICE_FIXED' | 'PRICE_HOURLY' | 'PRICE_INTERVAL' | 'PRICE_NOT_APPLIABLE';

/** Whole units of the currency. Fixed: minimum; hourly: minimum and hours; interval: minimum and maximum. */
export type Price = { type: PriceType; minimum?: number; maximum?: number; hours?: number };

/** Cents of the currency. */
export type Amount = { grossAmount: number; netAmount: number; vatAmount: number };

/*
 * Reads a price in two passes over the same value: the first finds the type, the second picks the
 * reader for that type's amounts. A PRICE_INTERVAL must bring minimum and maximum, while
 * PRICE_NOT_APPLIABLE needs no amount.
 */
import type { Price } from '../../data/types/primitives.ts';
import { number, oneOf, type Reader, record } from '../../http/readers.ts';

/**
 * The keys must match the options of readType below, because the type that was read is used as an
 * index here.
 */
const amounts = {
  PRICE_FIXED: record({ minimum: number }),
  PRICE_HOURLY: record({ minimum: number, hours: number }),
  PRICE_INTERVAL: record({ minimum: number, maximum: number }),
  PRICE_NOT_APPLIABLE: record({}),
};

const readType = record({ type: oneOf('PRICE_FIXED', 'PRICE_HOURLY', 'PRICE_INTERVAL', 'PRICE_NOT_APPLIABLE') });

/** A price with the amounts that its type asks for. */
export const readPrice: Reader<Price> = (value, field) => {
  const { type } = readType(value, field);
  return { type, ...amounts[type](value, field) };
};

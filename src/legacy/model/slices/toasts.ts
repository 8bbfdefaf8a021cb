/*
 * Keeps the toasts in an ordered map from id to record, five at most, beside tables that give each
 * type its timeout, expiry and colour. `TOAST_ADDED` fills in defaults and puts the toast last;
 * `TOAST_REMOVED` takes one out by its id. The reducer runs no timer, so a toast stays until it is
 * removed by an action or pushed out by a newer one.
 */
import { Map as ImmutableMap, type MapOf, OrderedMap } from 'immutable';
import { createReducer } from '../createReducer';

export const TOAST_ADDED = 'TOAST_ADDED';
export const TOAST_REMOVED = 'TOAST_REMOVED';

export const contextualTypes = { ALERT: 'ALERT', INFO: 'INFO', SUCCESS: 'SUCCESS', WARNING: 'WARNING' } as const;
export type ContextualType = keyof typeof contextualTypes;

export const maxAllowedToasts = 5;

/** Milliseconds until a toast that expires is removed. */
export const defaultTimeouts: Readonly<Record<ContextualType, number>> = {
  ALERT: 5000,
  INFO: 10000,
  SUCCESS: 10000,
  WARNING: 15000,
};

/**
 * Independent of `defaultTimeouts`: `ALERT` has 5000 milliseconds there and is still marked here
 * as not expiring.
 */
export const toastsExpire: Readonly<Record<ContextualType, boolean>> = {
  ALERT: false,
  INFO: true,
  SUCCESS: true,
  WARNING: true,
};

/** Names of the older theme's colours. */
export const colors = {
  ALERT: 'red900',
  INFO: 'lightBlue900',
  SUCCESS: 'green900',
  WARNING: 'yellow900',
} as const satisfies Record<ContextualType, string>;

type ToastValues = {
  expire?: boolean;
  id: string;
  isClosable?: boolean;
  /** The id of the text. */
  message: string;
  replacements?: Readonly<Record<string, unknown>>;
  timeout?: number;
  type: ContextualType;
};

export type ToastModel = MapOf<{
  expire?: boolean;
  id: string;
  isClosable: boolean;
  message: string;
  replacements: ImmutableMap<string, unknown>;
  timeout?: number;
  type: ContextualType;
}>;

/**
 * Fills in `isClosable` and `replacements` when the caller gave neither. `expire` and `timeout`
 * get no default here, so they can be missing from the record.
 */
const toRecord = ({ isClosable = false, replacements = {}, ...toast }: ToastValues): ToastModel =>
  ImmutableMap({ ...toast, isClosable, replacements: ImmutableMap(replacements) });

/** The older screens' toasts, oldest first. */
export const toastsReducer = createReducer(OrderedMap<string, ToastModel>(), {
  [TOAST_ADDED]: (toasts, values: ToastValues) => {
    const { id } = values;
    // An id that is already shown needs no extra place. With toasts 1 to 5, adding 6 drops 1,
    // while adding 2 again drops no other toast.
    const isFull = !toasts.has(id) && toasts.size === maxAllowedToasts;
    // `rest` leaves out the first entry, the oldest. The `delete` before `set` matters because an
    // ordered map keeps the position of a key that is set again, so a renewed toast would
    // otherwise not move to the end.
    return (isFull ? toasts.rest() : toasts.delete(id)).set(id, toRecord(values));
  },
  [TOAST_REMOVED]: (toasts, { id }: { id: string }) => toasts.delete(id),
});

/*
 * Gives the shared component props their types, mostly by deriving them from the theme, the form
 * hooks, the router and the store's models. A change to one of those sources therefore shows up
 * here as a type change.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { History, Location } from '@/services/router/router';
import type { COUNTRIES, LANGUAGES } from '../constants/countries';
import type { useField } from '../forms/useField';
import type { FieldMeta } from '../forms/useFieldMeta';
import type { DialogState } from '../model/slices/dialog';
import type { ToastModel } from '../model/slices/toasts';
import type { colors, socialColors } from '../ui/theme/colors';
import type { sizesInt } from '../ui/theme/sizes';
import type { MapShape } from './MapShape';
import type { OneOf } from './oneOf';

export type ChildrenPropTypes = ReactNode;

/**
 * A list whose entries may themselves be empty or nested, as StyleProp allows.
 */
export type StylePropTypes = readonly StyleProp<TextStyle | ViewStyle>[];

/** A colour's value, not its name. */
type ThemeColor = OneOf<typeof colors>;
/**
 * Buttons may also take the colours of social networks; a spinner is limited to the theme.
 */
type ButtonColor = ThemeColor | OneOf<typeof socialColors>;

export type ButtonPropTypes = {
  flavour?: {
    backgroundColor?: ButtonColor;
    backgroundColorDisabled?: ButtonColor;
    backgroundColorHover?: ButtonColor;
    borderColor?: ButtonColor;
    borderColorHover?: ButtonColor;
    loaderColor?: ButtonColor;
  };
};

export type SpinnerPropTypes = { color?: ThemeColor; size: OneOf<typeof sizesInt> };

export type DialogPropTypes = DialogState;

export type ToastPropTypes = ToastModel;

export type HistoryPropTypes = History;

export type LocationPropTypes = Location;

/**
 * Country and currency are required, but language may be missing, so check it before reading
 * current.
 */
export type I18nPropTypes = MapShape<{
  country: OneOf<typeof COUNTRIES>;
  currency: MapShape<{ code: string; name: string; symbol: string }>;
  language?: MapShape<{ current: OneOf<typeof LANGUAGES> }>;
}>;

/**
 * Adds an optional checked to what useField gives.
 */
export type InputPropTypes = ReturnType<typeof useField>['input'] & { checked?: boolean };

export type InputMetaPropTypes = FieldMeta;

export type RequestMakerPropTypes = { dummy?: boolean };

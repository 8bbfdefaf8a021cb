import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { History, Location } from '@/services/router/router';
import type { COUNTRIES, LANGUAGES } from '../constants/countries';
import type { useField } from '../forms/useField';
import type { FieldMeta } from '../forms/useFieldMeta';
import type { DialogState } from '../model/slices/dialog';
import type { ToastModel } from '../model/slices/toasts';
import type { MapShape } from './MapShape';
import type { OneOf } from './oneOf';

export type ChildrenPropTypes = ReactNode;

export type StylePropTypes = readonly StyleProp<TextStyle | ViewStyle>[];

/** The colours are values of the theme, not their names. */
export type ButtonPropTypes = {
  flavour?: {
    backgroundColor?: string;
    backgroundColorDisabled?: string;
    backgroundColorHover?: string;
    borderColor?: string;
    borderColorHover?: string;
    loaderColor?: string;
  };
};

export type SpinnerPropTypes = { color?: string; size: number };

export type DialogPropTypes = DialogState;

export type ToastPropTypes = ToastModel;

export type HistoryPropTypes = History;

export type LocationPropTypes = Location;

export type I18nPropTypes = MapShape<{
  country: OneOf<typeof COUNTRIES>;
  currency: MapShape<{ code: string; name: string; symbol: string }>;
  language?: MapShape<{ current: OneOf<typeof LANGUAGES> }>;
}>;

export type InputPropTypes = ReturnType<typeof useField>['input'] & { checked?: boolean };

export type InputMetaPropTypes = FieldMeta;

export type RequestMakerPropTypes = { dummy?: boolean };

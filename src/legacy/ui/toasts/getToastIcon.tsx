/*
 * Picks the icon that matches a toast's type and draws it white at size 32 unless told otherwise;
 * alerts and warnings share the exclamation mark.
 */
import type { ContextualType } from '../../model/slices/toasts';
import { CheckIcon, ExclamationMarkIcon, InfoIcon } from '../../svg/icons';
import { colors } from '../theme/colors';

const icons = { ALERT: ExclamationMarkIcon, INFO: InfoIcon, SUCCESS: CheckIcon, WARNING: ExclamationMarkIcon } as const;

type Options = { color?: string; size?: number; type: ContextualType };

export const getToastIcon = ({ color = colors.white, size = 32, type }: Options) => {
  const Icon = icons[type];
  return <Icon fill={color} size={size} />;
};

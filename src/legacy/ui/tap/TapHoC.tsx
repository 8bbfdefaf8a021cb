import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Without } from '../Without';
import { type TrackedTap, useTapTracking } from './useTapTracking';

export type TapHandler = (event: GestureResponderEvent) => void;

/** What a control that can be wrapped calls when it is pressed. */
export type Tappable = { onTap: TapHandler };

export type WithoutTap<Props> = Without<Props, 'onClick' | 'onTap'>;

export type TapProps = TrackedTap & { disabled?: boolean; onClick?: TapHandler };

/** A control whose tap is told to the analytics, if it has a `trackableTapId`, and then calls `onClick`. */
export const TapHoC = <Props extends Partial<Tappable>>(Component: ComponentType<Props>) => {
  const Tap = ({ onClick, ...props }: WithoutTap<Props> & TapProps) => {
    const track = useTapTracking();
    const onTap: TapHandler = (event) => {
      if (props.disabled) return;
      track(props, 'button');
      onClick?.(event);
    };
    return <Component {...(props as unknown as Props)} onTap={onTap} />;
  };
  return Tap;
};

import type { ComponentType } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';
import { type History, useHistory } from './router';

type LinkProps = PressableProps & {
  /** What draws the link; a plain pressable by default. */
  component?: ComponentType<PressableProps>;
  replace?: boolean;
  to: Parameters<History['push']>[0];
};

/** A press leads to another path of the app, unless `onPress` prevents it. */
export const Link = ({ component: Component = Pressable, to, replace = false, onPress, ...props }: LinkProps) => {
  const history = useHistory();
  const follow = (event: GestureResponderEvent) => {
    onPress?.(event);
    if (event.defaultPrevented) return;
    if (replace) history.replace(to);
    else history.push(to);
  };
  return <Component role="link" {...props} onPress={follow} />;
};

import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';
import { type History, useHistory } from './router';

type LinkProps = PressableProps & { to: Parameters<History['push']>[0]; replace?: boolean };

/** A press leads to another path of the app, unless `onPress` prevents it. */
export const Link = ({ to, replace = false, onPress, ...props }: LinkProps) => {
  const history = useHistory();
  const follow = (event: GestureResponderEvent) => {
    onPress?.(event);
    if (event.defaultPrevented) return;
    if (replace) history.replace(to);
    else history.push(to);
  };
  return <Pressable role="link" {...props} onPress={follow} />;
};

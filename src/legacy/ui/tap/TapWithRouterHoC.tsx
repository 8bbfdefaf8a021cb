import type { ComponentType } from 'react';
import { useHistory } from '@/services/router/router';
import { isTargetBlank } from './addresses';
import { openExternalUrl } from './openExternalUrl';
import type { TapHandler, TapProps, Tappable, WithoutTap } from './TapHoC';
import { useTapTracking } from './useTapTracking';

export type TapWithRouterProps = TapProps & {
  /** An address outside of the app. It wins over `to`, and both over `onClick`. */
  href?: string;
  itemType?: string;
  /** Takes the place of the current screen in the history. */
  replace?: boolean;
  target?: string;
  /** A path of the app. */
  to?: string;
};

/** A control whose tap is tracked like that of `TapHoC` and may lead somewhere. */
export const TapWithRouterHoC = <Props extends Partial<Tappable>>(Component: ComponentType<Props>) => {
  const TapWithRouter = ({ href, onClick, replace, target, to, ...props }: WithoutTap<Props> & TapWithRouterProps) => {
    const history = useHistory();
    const track = useTapTracking();
    const onTap: TapHandler = (event) => {
      if (props.disabled) return;
      track(props, props.itemType ?? 'link');
      if (href) openExternalUrl({ url: href, targetIsBlank: isTargetBlank(target) });
      else if (to && replace) history.replace(to);
      else if (to) history.push(to);
      else onClick?.(event);
    };
    return <Component {...(props as unknown as Props)} onTap={onTap} />;
  };
  return TapWithRouter;
};

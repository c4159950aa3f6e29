import { navigate } from '@/core/navigation';
import type { RouteArguments, RouteName, RouteParams } from '@/core/routes';
import { setTTIStartTime } from './timing';

interface TimedMove<R extends RouteName> {
  screenName: R;
  params?: RouteParams<R>;
  /** The time of the press is stored under this key. The new screen reads the time from there. */
  ttiStartKey?: string;
}

/** Opens a screen that reports how long it took to open. */
export const setStartTimeAndNavigate = async <R extends RouteName>({
  screenName,
  params = {} as RouteParams<R>,
  ttiStartKey,
}: TimedMove<R>) => {
  if (ttiStartKey) setTTIStartTime({ key: ttiStartKey });
  navigate(screenName, ...([params] as RouteArguments<R>));
};

import { callTTIEvent } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { whenIdle } from '@/platform/device/idle';

/** Reports how many seconds the back end took to answer one request. */
export const postTTI = (eventDuration: number, componentName: string) =>
  whenIdle(() =>
    callTTIEvent({
      current_screen_name: screenNames.ApiResponseTime,
      componentName,
      previousScreenName: '',
      eventDuration,
    }),
  );

/** Runs a request, and reports under this name how long the answer took. */
export const timed = async <T>(name: string, send: () => Promise<T>): Promise<T> => {
  const start = Date.now();
  const answer = await send();
  if (name) postTTI((Date.now() - start) / 1000, name);
  return answer;
};

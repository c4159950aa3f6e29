import { navigationRef } from '@/core/navigation';

const isFrameReady = () => {
  const container = navigationRef.current || undefined;
  return Boolean(container?.getRootState()?.routeNames.includes('App'));
};

let waiting: (() => void) | undefined;

/** Opens something at once, or as soon as the signed-in screens are there. Of all that waits only the last is opened. */
export const whenFrameReady = (open: () => void) => {
  if (isFrameReady()) open();
  else waiting = open;
};

/** The signed-in screens are there. */
export const openWhatWaits = () => {
  const open = waiting;
  waiting = undefined;
  open?.();
};

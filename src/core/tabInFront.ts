import type { NavigationState, PartialState } from '@react-navigation/native';
import { signedInContainer } from './navigation';

type State = NavigationState | PartialState<NavigationState>;

/** True if the open tab shows its first screen and no other screen lies over it. */
const isTabInFront = (state: State | undefined): boolean => {
  if (!state) return true;
  const { type, index = 0, routes } = state;
  const open = routes[index];
  return (type === 'tab' || index === 0 || open?.name === 'App') && isTabInFront(open?.state);
};

/**
 * Runs `open` at once if a tab's first screen is in front. Otherwise, `open` runs when the owner comes back to the
 * first screen of a tab.
 */
export const whenTabInFront = (open: () => void) => {
  const container = signedInContainer();
  if (!container) return;
  if (isTabInFront(container.getRootState())) return open();
  const stop = container.addListener('state', ({ data }) => {
    if (!isTabInFront(data.state)) return;
    stop();
    open();
  });
};

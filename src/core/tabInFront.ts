import type { NavigationState, PartialState } from '@react-navigation/native';
import { signedInContainer } from './navigation';

type State = NavigationState | PartialState<NavigationState>;

/** No screen lies over the first one of the open tab. */
const isTabInFront = (state: State | undefined): boolean => {
  if (!state) return true;
  const { type, index = 0, routes } = state;
  const open = routes[index];
  return (type === 'tab' || index === 0 || open?.name === 'App') && isTabInFront(open?.state);
};

/** Opens something over a tab: at once, or as soon as the owner is back at one. It never interrupts what lies over it. */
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

import { stateSlice } from '@/core/state/stateSlice';

/** The state of the services' icon and carousel, and the owner's last visit. Despite its name, it isn't saved. */
interface TempPersistedState {
  icon: { glow: boolean; duration: number };
  carousel: string;
  lastVisited: number;
}

const initialState: TempPersistedState = { icon: { glow: false, duration: 0 }, carousel: '', lastVisited: 0 };

export const tempPersistedSlice = stateSlice('tempPersisted', initialState, () => ({
  setDUriduIconProperties: (state, { icon }: { icon: Partial<TempPersistedState['icon']> }) => ({
    ...state,
    icon: { ...state.icon, ...icon },
  }),
  setDUriduCarousel: (state, { carousel }: Pick<TempPersistedState, 'carousel'>) => ({ ...state, carousel }),
  setDUriduLastVisited: (state, { lastVisited }: Pick<TempPersistedState, 'lastVisited'>) => ({
    ...state,
    lastVisited,
  }),
}));

export const { setDUriduIconProperties, setDUriduCarousel, setDUriduLastVisited } = tempPersistedSlice.actions;

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type EffectCallback, startTransition, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { goOnAt } from './coveredScreens';
import { REFETCH_API, useAppEventListener } from './events';

/** The key of the screen around the component. Undefined outside any screen. */
export const useScreenKey = () => useContext(NavigationRouteContext)?.key;

/**
 * Runs `effect` each time the screen around the component gains focus. The clean-up runs when the screen loses focus.
 * Outside any screen, the component is always in focus. Pass the same function at each render, because a new function
 * runs at once.
 */
export const useScreenFocusEffect = (effect: EffectCallback) => {
  const screen = useContext(NavigationContext);
  const key = useScreenKey();
  useEffect(() => {
    let cleanUp: ReturnType<EffectCallback>;
    let isFocused = false;
    const enter = () => {
      // If a link opened another screen over this one, bring back the values that this screen used, such as the current
      // purchase, because `effect` may need them.
      goOnAt(key);
      if (!isFocused) cleanUp = effect();
      isFocused = true;
    };
    const leave = () => {
      cleanUp?.();
      cleanUp = undefined;
      isFocused = false;
    };
    if (!screen || screen.isFocused()) enter();
    const stopFocus = screen?.addListener('focus', enter);
    const stopBlur = screen?.addListener('blur', leave);
    return () => {
      leave();
      stopFocus?.();
      stopBlur?.();
    };
  }, [screen, key, effect]);
};

/** Calls `onReturn` each time the owner comes back to the screen, but not when it opens. */
export const useScreenReturn = (onReturn: () => unknown) => {
  const hasOpened = useRef(false);
  const tell = useEffectEvent(onReturn);
  useScreenFocusEffect(
    useCallback(() => {
      if (hasOpened.current) tell();
      hasOpened.current = true;
    }, []),
  );
};

/**
 * True while the screen is in focus. It becomes true only after the screen is drawn, so that it doesn't delay the
 * screen.
 */
export const useIsScreenFocused = () => {
  const [isFocused, setFocused] = useState(false);
  useScreenFocusEffect(
    useCallback(() => {
      startTransition(() => setFocused(true));
      return () => startTransition(() => setFocused(false));
    }, []),
  );
  return isFocused;
};

/**
 * Returns a function that checks whether the screen is in focus. Handlers can call it, and nothing redraws when the
 * focus changes.
 */
export const useFocusCheck = () => {
  const screen = useContext(NavigationContext);
  return () => screen?.isFocused() ?? true;
};

/** True while another screen lies over this one. Use it to hide things that float above their screen. */
export const useIsCovered = () => {
  const isInFront = useFocusCheck();
  const [isCovered, setCovered] = useState(() => !isInFront());
  useScreenFocusEffect(
    useCallback(() => {
      setCovered(false);
      return () => setCovered(true);
    }, []),
  );
  return isCovered;
};

/** Like `useScreenReturn`, but it also runs when the owner comes back to the screen from another app. */
export const useOwnerReturn = (onReturn: () => unknown) => {
  useScreenReturn(onReturn);
  const isInFront = useFocusCheck();
  const tell = useEffectEvent(() => isInFront() && onReturn());
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => state === 'active' && tell());
    return () => changes.remove();
  }, []);
};

/** Calls `onNewDay` when the owner comes back to an app that was left open the day before. */
export const useNewDay = (onNewDay: () => unknown) => {
  const seen = useRef(new Date().toDateString());
  useOwnerReturn(() => {
    const today = new Date().toDateString();
    if (today !== seen.current) onNewDay();
    seen.current = today;
  });
};

/**
 * For a screen that closes by itself, for example when an upload ends. The returned function runs `leave` once, and
 * ignores later calls. If another screen lies over this one, `leave` runs when the owner comes back.
 */
export const useSingleEnd = () => {
  const isInFront = useFocusCheck();
  const hasEnded = useRef(false);
  const waiting = useRef<() => void>(undefined);
  useScreenReturn(() => {
    const leave = waiting.current;
    waiting.current = undefined;
    leave?.();
  });
  return (leave: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    if (isInFront()) leave();
    else waiting.current = leave;
  };
};

interface News {
  tell: () => void;
  onGone?: () => void;
}

/**
 * Returns a function that runs `tell` while the screen is in front: at once, or when the owner comes back to it. If the
 * screen closes before that, `onGone` runs instead.
 */
export const useTellInFront = () => {
  const isInFront = useFocusCheck();
  const waiting = useRef<News>(undefined);
  const take = () => {
    const news = waiting.current;
    waiting.current = undefined;
    return news;
  };
  useEffect(() => () => take()?.onGone?.(), []);
  useScreenReturn(() => take()?.tell());
  return (tell: News['tell'], onGone?: News['onGone']) => {
    if (isInFront()) tell();
    else waiting.current = { tell, onGone };
  };
};

/** Loads the screen's data again after a `REFETCH_API` event, but only if the screen is in focus. */
export const useRefetchAPI = ({ refetchCallback }: { refetchCallback?: () => void; location?: string }) => {
  const isInFront = useFocusCheck();
  useAppEventListener({ eventName: REFETCH_API, callBack: () => isInFront() && refetchCallback?.() });
};

import { type RefObject, useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { storageKeys } from '@/contract/names/storageKeys';
import { ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH } from '@/contract/orders';
import { subscribeAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { nextTourStep, type TourStep, tourMarks } from '@/orders/rules/tourStep';
import { clearOnboardModal, updateOnboardModal } from '@/orders/state/onBoardingModalSlice';

/**
 * How far the screen scrolls to show a step, in points. 3000 scrolls to the end of the screen, where the buttons are.
 */
const offsets: { readonly [S in TourStep]?: number } = {
  [storageKeys.ORDER_TRACK_SHOW_ORDER_SUMMARY]: 160,
  [storageKeys.ORDER_TRACK_CANCEL_ORDER]: 3000,
  [storageKeys.ORDER_TRACK_NEED_HELP]: 3000,
};
const scrollDelay = 50;
/** In milliseconds. A hint measures its position only once, so it waits until the screen stands still. */
const restTime = 100;

/**
 * Explains the screen of an order to new owners, step by step. The returned function stops a hint that hasn't appeared
 * yet. Call it when the owner touches the screen.
 */
export const useOrderTour = (scroller: RefObject<ScrollView | null>, canBeCancelled: boolean) => {
  const nextStep = useEffectEvent(() => nextTourStep(keyValueStore.multiGet(tourMarks), canBeCancelled));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hold = useCallback(() => clearTimeout(timer.current), []);
  useScreenFocusEffect(
    useCallback(() => {
      const check = () => {
        const step = nextStep();
        if (!step) return;
        const show = () => dispatch(updateOnboardModal({ toDisplayModal: step }));
        const y = offsets[step];
        if (y === undefined) return show();
        timer.current = setTimeout(() => {
          scroller.current?.scrollTo({ y, animated: false });
          timer.current = setTimeout(show, restTime);
        }, scrollDelay);
      };
      check();
      const stop = subscribeAppEvent(ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH, check);
      return () => {
        stop();
        hold();
        dispatch(clearOnboardModal());
      };
    }, [scroller, hold]),
  );
  return hold;
};

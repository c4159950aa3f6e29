import { useCallback, useContext, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { isSeen, measure, overlap, ViewportContext, widen } from './viewport';

interface InViewportProps extends ViewProps {
  /** Called each time the content comes into view, but not when the owner comes back to the screen. */
  onEnter: () => void;
  /** How early `onEnter` is called. With 1, it is called one screen before the owner can see the content. */
  preTriggerRatio?: number;
}

/** Calls `onEnter` when the owner can see the content. */
export const InViewport = ({ onEnter, preTriggerRatio = 0, onLayout, ...view }: InViewportProps) => {
  const viewport = useContext(ViewportContext);
  const frame = useRef<View>(null);
  const isInView = useRef(false);
  const isScreenFocused = useRef(false);
  const enter = useEffectEvent(() => onEnter());

  useScreenFocusEffect(
    useCallback(() => {
      isScreenFocused.current = true;
      viewport.moved();
      return () => {
        isScreenFocused.current = false;
      };
    }, [viewport]),
  );
  useEffect(
    () =>
      viewport.watch(async (visible) => {
        const area = await measure(frame.current);
        if (!isScreenFocused.current) return;
        const wasInView = isInView.current;
        isInView.current = isSeen(overlap(area, widen(visible, preTriggerRatio)));
        if (isInView.current && !wasInView) enter();
      }),
    [viewport, preTriggerRatio],
  );
  return (
    <View
      ref={frame}
      collapsable={false}
      onLayout={(event) => {
        onLayout?.(event);
        viewport.moved();
      }}
      {...view}
    />
  );
};

import { useCallback, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { isSeen, measure, overlap, ViewportContext, widen } from './viewport';

interface InViewportProps extends ViewProps {
  /** Called each time it comes into view: not when its screen is merely uncovered again. */
  onEnter: () => void;
  /** How far ahead it counts as in view, as a share of the visible area: 1 is a screenful early. */
  preTriggerRatio?: number;
}

/** Tells when the owner gets to see it, in the nearest `ViewportTracker` or else in the window. */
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

import { type RefObject, useState } from 'react';
import { view_banner_engaged } from '@/analytics/events/promotions';
import { isChildRectInsideParentRect, isValidRectangle, type Rectangle } from '@/core/values/rectangles';
import { useInFront } from './useInFront';

/** A banner counts as seen after it has stayed in view for this many milliseconds. */
export const ENGAGED_VIEW_BANNER_EVENT_DELAY = 2000;

interface Measurable {
  measureInWindow: (tell: (x: number, y: number, width: number, height: number) => void) => void;
}
type ViewRef = RefObject<Measurable | null>;

const measure = (view: Measurable, tell: (rectangle: Rectangle) => void) =>
  view.measureInWindow((x, y, width, height) => tell({ x0: x, y0: y, x1: x + width, y1: y + height }));

const watchView = (containerRef: ViewRef, childRef: ViewRef, delay: number, screenName: string) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let container: Rectangle | undefined;
  let isSent = false;

  const stop = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  const checkViewStatus = (fields?: object) => {
    const view = childRef.current;
    if (isSent || !view || !containerRef.current) return;
    if (!container) {
      measure(containerRef.current, (rectangle) => {
        container = rectangle;
        checkViewStatus(fields);
      });
      return;
    }
    if (!isValidRectangle(container)) return;
    const parentRect = container;
    measure(view, (childRect) => {
      const isInView = isValidRectangle(childRect) && isChildRectInsideParentRect({ childRect, parentRect });
      if (!isInView) return stop();
      timer ??= setTimeout(() => {
        isSent = true;
        view_banner_engaged({ parameters: { current_screen_name: screenName, ...fields } });
      }, delay);
    });
  };

  return { checkViewStatus, stop };
};

interface EngagedView {
  containerRef: ViewRef;
  childRef: ViewRef;
  delay?: number;
  screenName?: string;
  /** Called when the owner sees the screen. It should call `checkViewStatus` with the event's fields. */
  triggerCheck?: () => void;
}

/**
 * Reports once that the owner has seen a banner: the whole banner must be visible for `delay` milliseconds. Call
 * `checkViewStatus` with the event's fields after each scroll.
 */
export const useEngagedViewEvent = ({
  containerRef,
  childRef,
  delay = ENGAGED_VIEW_BANNER_EVENT_DELAY,
  screenName = '',
  triggerCheck,
}: EngagedView) => {
  const [{ checkViewStatus, stop }] = useState(() => watchView(containerRef, childRef, delay, screenName));
  useInFront({ start: () => triggerCheck?.(), stop });
  return { checkViewStatus };
};

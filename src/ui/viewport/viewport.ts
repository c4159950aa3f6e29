import { createContext } from 'react';
import { Dimensions, type View } from 'react-native';

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
type Watcher = (visible: Area) => void;

export interface Viewport {
  /** The part of the viewport that the owner can see. */
  visible: () => Promise<Area>;
  /** Calls the watcher soon, and again each time something may have moved. */
  watch: (watcher: Watcher) => () => void;
  /** Call this each time something in the viewport has moved. */
  moved: () => void;
  look: () => Promise<void>;
}

/** A moving list is checked ten times a second. That is often enough to see each row, and needs little power. */
const pause = 100;

export const measure = (view: View | null) =>
  new Promise<Area>((resolve) =>
    view?.measureInWindow((left, top, width, height) =>
      resolve({ left, top, right: left + width, bottom: top + height }),
    ),
  );

export const overlap = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

/** Whether the area is large enough to see. */
export const isSeen = ({ left, top, right, bottom }: Area) => right - left >= 1 && bottom - top >= 1;

/** The area with a margin on all sides. With a `ratio` of 0.5, the margin is half of the area's own size. */
export const widen = ({ left, top, right, bottom }: Area, ratio: number): Area => {
  const across = (right - left) * ratio;
  const down = (bottom - top) * ratio;
  return { left: left - across, top: top - down, right: right + across, bottom: bottom + down };
};

export const createViewport = (visible: Viewport['visible']): Viewport => {
  const watchers = new Set<Watcher>();
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const look = async () => {
    waiting = undefined;
    const area = await visible();
    for (const watcher of watchers) watcher(area);
  };
  const moved = () => {
    if (watchers.size && !waiting) waiting = setTimeout(look, pause);
  };
  return {
    visible,
    look,
    moved,
    watch: (watcher) => {
      watchers.add(watcher);
      moved();
      return () => {
        watchers.delete(watcher);
        if (watchers.size) return;
        clearTimeout(waiting);
        waiting = undefined;
      };
    },
  };
};

const theWindow = createViewport(async () => {
  const { width, height } = Dimensions.get('window');
  return { left: 0, top: 0, right: width, bottom: height };
});

/** The part of the screen in which a component can be seen. It is the nearest `ViewportTracker`, or else the window. */
export const ViewportContext = createContext(theWindow);

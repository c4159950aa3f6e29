import type { ViewProps } from 'react-native';

export interface EndlessMotionProps extends ViewProps {
  /** The property that changes between `from` and `to`. */
  property: 'opacity' | 'scale' | 'translateX';
  from: number;
  to: number;
  /** How long one movement takes, in milliseconds. */
  duration: number;
  /** Moves back to `from` in the same way. Otherwise it jumps back and starts again. */
  isSwinging?: boolean;
  isStill?: boolean;
}

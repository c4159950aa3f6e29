import type { ViewProps } from 'react-native';

export interface EndlessMotionProps extends ViewProps {
  /** The property that changes between `from` and `to`. */
  property: 'opacity' | 'scale' | 'translateX';
  from: number;
  to: number;
  /** How long one movement takes, in milliseconds. */
  duration: number;
  /** If true, the view moves back to `from` in the same way. If not, it jumps back. */
  isSwinging?: boolean;
  isStill?: boolean;
}

import type { ViewProps } from 'react-native';

export interface EndlessMotionProps extends ViewProps {
  /** What changes, and between which two values. */
  property: 'opacity' | 'scale' | 'translateX';
  from: number;
  to: number;
  /** Milliseconds from one to the other. */
  duration: number;
  /** Goes back the way it came. Else it begins anew. */
  isSwinging?: boolean;
  isStill?: boolean;
}

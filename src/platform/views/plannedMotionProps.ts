import type { ViewProps } from 'react-native';

/** The values that something takes, and the milliseconds at which it has them. The first time is 0. */
interface MotionPlan {
  times: readonly number[];
  values: readonly number[];
}

export interface PlannedMotionProps extends ViewProps {
  /** What changes. A turn is in degrees. */
  property: 'opacity' | 'scale' | 'rotate';
  /** The view stands still without one, and stays where it ends. */
  plan?: MotionPlan;
}

import type { ViewProps } from 'react-native';

/** The values of a property, and the time of each in milliseconds. The first time is 0. */
interface MotionPlan {
  times: readonly number[];
  values: readonly number[];
}

export interface PlannedMotionProps extends ViewProps {
  /** The property that changes. `rotate` is in degrees. */
  property: 'opacity' | 'scale' | 'rotate';
  /** Without a plan, the view stands still. After the motion, the view stays as it was at the end. */
  plan?: MotionPlan;
}

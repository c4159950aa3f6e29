import { PlannedMotion } from '@/platform/views/plannedMotion';
import {
  BULB_OUTPUT,
  BULB_SIZE,
  BULBS_COUNT,
  PRIZE_EMPHASIS_INPUT_RANGE,
  SPINNER_DIFF,
} from '@/rewards/wheel/rules/spinWheelConstants';
import { useTheme } from '@/ui/theme/themeContext';

/** A bulb blinks by getting smaller for a moment. `BULB_OUTPUT` says how much smaller it gets on each side. */
const blink = {
  times: PRIZE_EMPHASIS_INPUT_RANGE,
  values: BULB_OUTPUT.map((edge) => 1 - (2 * edge) / BULB_SIZE),
};

interface BulbProps {
  number: number;
  /** The radius of the ring that holds the bulbs. */
  wheelRadius: number;
  hasWon: boolean;
}

/** A light in the ring around the wheel. */
export const Bulb = ({ number, wheelRadius, hasWon }: BulbProps) => {
  const theme = useTheme();
  const angle = (number * 2 * Math.PI) / BULBS_COUNT;
  const middle = wheelRadius - SPINNER_DIFF / 4;
  return (
    <PlannedMotion
      property="scale"
      plan={hasWon ? blink : undefined}
      style={{
        position: 'absolute',
        left: wheelRadius + middle * Math.sin(angle) - BULB_SIZE / 2,
        top: wheelRadius - middle * Math.cos(angle) - BULB_SIZE / 2,
        width: BULB_SIZE,
        height: BULB_SIZE,
        borderRadius: BULB_SIZE / 2,
        backgroundColor: theme.colorBGTextHigh,
      }}
    />
  );
};

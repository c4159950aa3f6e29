import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { PlannedMotion } from '@/platform/views/plannedMotion';
import { BULBS, SPINNER_DIFF } from '@/rewards/wheel/rules/spinWheelConstants';
import { endAngle, type RewardOption, turnPlan } from '@/rewards/wheel/rules/wheel';
import { createStyles } from '@/ui/theme/createStyles';
import { Bulb } from './Bulb';
import { Knob } from './Knob';
import { Pie } from './Pie';

interface WheelProps {
  rewardOptions: readonly RewardOption[];
  wheelSize: number;
  /** The index of the slice at which the wheel will stop. It is missing until the prize is known. */
  prizeIndex?: number;
  /** True if the wheel has stopped at the prize. */
  isFinished: boolean;
  /** The colour of the ring around the wheel. */
  color?: string;
}

/** The wheel in its ring of lights, with the pointer. */
export const Wheel = memo(({ rewardOptions, wheelSize, prizeIndex, isFinished, color }: WheelProps) => {
  const styles = useStyles();
  const count = rewardOptions.length;
  const end = prizeIndex === undefined ? undefined : endAngle(prizeIndex, count);
  const plan = useMemo(() => (end === undefined ? undefined : turnPlan(end)), [end]);
  const ring = { width: wheelSize, height: wheelSize, borderRadius: wheelSize / 2 };
  // Subtract the ring's border, because the lights are placed inside it.
  const wheelRadius = wheelSize / 2 - edge;
  return (
    <View style={[styles.ring, ring, Boolean(color) && { backgroundColor: color }]} aria-hidden>
      <PlannedMotion property="rotate" plan={plan}>
        <Pie options={rewardOptions} size={wheelSize - SPINNER_DIFF} wonIndex={isFinished ? prizeIndex : undefined} />
      </PlannedMotion>
      {BULBS.map((number) => (
        <Bulb key={number} number={number} wheelRadius={wheelRadius} hasWon={isFinished} />
      ))}
      <Knob endAngle={end} count={count} hasWon={isFinished} />
    </View>
  );
});

const edge = 4;

const useStyles = createStyles((theme) => ({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: edge,
    borderColor: theme.colorBGTextHigh,
    backgroundColor: theme.thunderBird,
  },
}));

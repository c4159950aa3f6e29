import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { PlannedMotion } from '@/platform/views/plannedMotion';
import { KNOB_SIZE, PRIZE_EMPHASIS_INPUT_RANGE, TINT_OUTPUT } from '@/rewards/wheel/rules/spinWheelConstants';
import { pointerPlan } from '@/rewards/wheel/rules/wheel';
import { useTheme } from '@/ui/theme/themeContext';

const size = { width: KNOB_SIZE, height: (KNOB_SIZE * 100) / 54 };
const blink = { times: PRIZE_EMPHASIS_INPUT_RANGE, values: [0, 1, 0, 1, 0, 1] };

const Pointer = ({ color }: { color: string }) => {
  const theme = useTheme();
  return (
    <Svg {...size} viewBox="0 0 57 100">
      <Path d="M28.5 12L44 62H13Z" fill={color} />
      <Circle cx={28.5} cy={72} r={25} fill={color} />
      <Path
        d="M28.5 58l4 8.4 9.2 1.2-6.7 6.4 1.7 9.2-8.2-4.5-8.2 4.5 1.7-9.2-6.7-6.4 9.2-1.2z"
        fill={theme.brightSun}
      />
    </Svg>
  );
};

interface KnobProps {
  /** The angle at which the turning wheel will stop. */
  endAngle?: number;
  count: number;
  hasWon: boolean;
}

/** The pointer above the wheel. The edges of the slices push it aside as they pass. */
export const Knob = ({ endAngle, count, hasWon }: KnobProps) => {
  const theme = useTheme();
  const plan = useMemo(() => (endAngle === undefined ? undefined : pointerPlan(endAngle, count)), [endAngle, count]);
  return (
    <PlannedMotion property="rotate" plan={plan} style={styles.knob}>
      <Pointer color={hasWon ? TINT_OUTPUT[0] : theme.caribeanGreen} />
      {hasWon && (
        <PlannedMotion property="opacity" plan={blink} style={StyleSheet.absoluteFill}>
          <Pointer color={TINT_OUTPUT[1]} />
        </PlannedMotion>
      )}
    </PlannedMotion>
  );
};

const styles = StyleSheet.create({ knob: { position: 'absolute', ...size, marginTop: -25 } });

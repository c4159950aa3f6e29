import { parseJSONObjectString } from '@/core/values/json';
import type { Palette } from '@/ui/theme/palette';
import { DAYS_IN_YEAR, MS, ONE_TURN, SPIN_DURATION } from './spinWheelConstants';

/** One slice of a wheel, with the prize that the owner can win. */
export interface RewardOption {
  id: string;
  name?: string;
  image?: string;
  /** JSON text. */
  meta?: string | null;
}

type WheelColors = Pick<Palette, 'brightSun' | 'flamingo' | 'thunderBird' | 'persianGreen'>;

/**
 * The colours of the slices. After the last colour, the next slice gets the first colour again. If the mission has no
 * colours, the number of slices decides which colours are used, so that the last slice differs from the first.
 */
export const segmentPalette = (options: readonly RewardOption[], theme: WheelColors): readonly string[] => {
  const own = options.flatMap(
    ({ meta }) => parseJSONObjectString<{ wheel_segment_color: string }>(meta).wheel_segment_color || [],
  );
  if (own.length) return own;
  const { brightSun, flamingo, thunderBird, persianGreen } = theme;
  const count = options.length;
  if (count === 5 || count % 3 === 0) return [brightSun, flamingo, thunderBird];
  return count % 2 ? [thunderBird, brightSun, persianGreen, flamingo] : [brightSun, flamingo];
};

const gap = 0.01;

/** The outline of one slice, from the middle of the wheel to its edge. The slice points up. */
export const slicePath = (count: number, radius: number) => {
  const half = Math.PI / count - gap / 2;
  const [x, y] = [radius * Math.sin(half), radius * Math.cos(half)];
  return `M${radius} ${radius}L${radius - x} ${radius - y}A${radius} ${radius} 0 ${half > Math.PI / 2 ? 1 : 0} 1 ${radius + x} ${radius - y}Z`;
};

/** The angle in degrees by which the wheel turns until the pointer is in the slice of this prize. */
export const endAngle = (prize: number, count: number) => {
  const slice = ONE_TURN / count;
  const beside = DAYS_IN_YEAR - ONE_TURN;
  const whole = ONE_TURN + ONE_TURN * (SPIN_DURATION / MS);
  return whole - prize * slice + (beside < slice / 2 ? beside : slice / 4);
};

const steps = 120;

/**
 * Describes how the wheel turns: slowly at first, then fast, then slowly again. `time` is the part of the spin's time
 * that has passed, and `way` is the part of the spin's angle that the wheel has turned. Both go from 0 to 1.
 */
const course = Array.from({ length: 2 * steps + 1 }, (_, step) => {
  const s = (step <= steps ? step : 2 * steps - step) / steps;
  const time = (3 * (1 - s) ** 2 * s * 0.42 + 3 * (1 - s) * s ** 2 + s ** 3) / 2;
  const way = (3 * (1 - s) * s ** 2 + s ** 3) / 2;
  return step <= steps ? { time, way } : { time: 1 - time, way: 1 - way };
});

const times = course.map(({ time }) => time * SPIN_DURATION);

export const turnPlan = (end: number) => ({ times, values: course.map(({ way }) => way * end) });

/**
 * Describes how the pointer moves during a spin. The edge of each slice pushes the pointer aside. Half a slice later,
 * the pointer is upright again.
 */
export const pointerPlan = (end: number, count: number) => {
  const slice = ONE_TURN / count;
  const tilt = (angle: number) => {
    const passed = (angle / slice + 0.5) % 1;
    return angle && passed < 0.5 ? -35 * (1 - 2 * passed) : 0;
  };
  return { times, values: course.map(({ way }) => tilt(way * end)) };
};

import { Colors } from '@/ui/styles/colors';

export const BULBS_COUNT = 12;
export const BULBS = Array.from({ length: BULBS_COUNT }, (_, number) => number);
export const BULB_SIZE = 12;

export const MS = 1000;
export const SPIN_DURATION = 5000;
/** The prize blinks for this many milliseconds after the wheel has stopped. */
export const PRIZE_DURATION = 1500;
export const PRIZE_EMPHASIS_INPUT_RANGE = [0, 250, 500, 750, 1000, PRIZE_DURATION] as const;
/**
 * The size of a blinking bulb changes at the times in `PRIZE_EMPHASIS_INPUT_RANGE`. For each time, this list says how
 * far the bulb's edge is moved inwards.
 */
export const BULB_OUTPUT = [0, 2, 0, 2, 0, 2] as const;
/** The pointer changes between these colours. */
export const TINT_OUTPUT = [Colors.bluePalette.tiffanyBlue2, Colors.bluePalette.tiffanyBlue] as const;

export const ONE_TURN = 360;
/**
 * Despite its name, this is an angle in degrees: a full turn and five degrees more. Because of the five degrees, the
 * pointer stops a little beside the middle of the prize.
 */
export const DAYS_IN_YEAR = 365;

/** The wheel's diameter is smaller than the diameter of the ring around it by this much. */
export const SPINNER_DIFF = 40;
export const KNOB_SIZE = 30;
export const FONT_SIZE = 20;
export const SLICE_IMAGE_SIZE = 70;

/** The steps of a spin: `ONE` shows the wheel, `TWO` shows the result, and `ERROR` says that the spin has failed. */
export const SPIN_STEPS = { ONE: 'ONE', TWO: 'TWO', ERROR: 'ERROR' } as const;
export type SpinStep = keyof typeof SPIN_STEPS;

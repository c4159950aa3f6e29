const units = { scale: '', rotate: 'deg', translateX: 'px' } as const;

/**
 * One step of a CSS animation. `transform` is a text, because the view library doesn't translate lists of transforms
 * here.
 */
export const keyframe = (property: 'opacity' | keyof typeof units, value: number) =>
  property === 'opacity' ? { opacity: value } : { transform: `${property}(${value}${units[property]})` };

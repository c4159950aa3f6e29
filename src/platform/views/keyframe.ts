const units = { scale: '', rotate: 'deg', translateX: 'px' } as const;

/**
 * One step of a CSS animation. In such a step, the view library accepts `transform` only as CSS text, and not as a
 * list.
 */
export const keyframe = (property: 'opacity' | keyof typeof units, value: number) =>
  property === 'opacity' ? { opacity: value } : { transform: `${property}(${value}${units[property]})` };

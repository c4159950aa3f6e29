const units = { scale: '', rotate: 'deg', translateX: 'px' } as const;

/** A moment of a movement as browsers read it. Lists of transforms are known only outside of keyframes. */
export const keyframe = (property: 'opacity' | keyof typeof units, value: number) =>
  property === 'opacity' ? { opacity: value } : { transform: `${property}(${value}${units[property]})` };

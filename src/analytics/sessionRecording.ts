/** The classes that hide or show an element in session recordings. */
export const FULLSTORY_CLASSES = { MASK: 'fs-mask', UNMASK: 'fs-unmask' } as const;

/** The view property that hides a text from session recordings, or shows it. */
export const getFullStoryClass = (isMasked = true) => ({
  fsClass: isMasked ? FULLSTORY_CLASSES.MASK : FULLSTORY_CLASSES.UNMASK,
});

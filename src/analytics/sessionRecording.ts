/** The view property that hides a text from session recordings, or shows it. */
export const getFullStoryClass = (isMasked = true) => ({ fsClass: isMasked ? 'fs-mask' : 'fs-unmask' });

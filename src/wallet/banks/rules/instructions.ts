/** Splits the bank's instructions for linking into a heading and numbered steps. */
export const readInstructions = (instructions = '') => {
  const [heading = '', ...steps] = instructions.split('|');
  return {
    heading,
    steps: steps.map((step) => {
      const [number = '', text = ''] = step.split('.');
      return { number, text: text.trim() };
    }),
  };
};

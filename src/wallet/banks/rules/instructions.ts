/** How a bank is linked: its heading, and the steps with their numbers. */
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

/** Asks anew how far the store has come with its missions, and which of them a payment has just completed. */
export const missionsChanged = () => {};

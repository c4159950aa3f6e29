/** A browser can show several questions at once. If the owner ignores one, the others must still show. */
export const askInTurn = <Answer>(ask: () => Promise<Answer>) => ask();

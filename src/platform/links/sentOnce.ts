/**
 * The header of a request that changes something. If the connection breaks before the answer, a phone sends all other
 * requests again by itself. `scripts/connections.kt` reads this header and removes it.
 */
export const sentOnce: Readonly<Record<string, string>> = { 'x-sent-once': 'yes' };

/** For this many milliseconds after an answer, a request that moves money is sent without a check of the connection. */
export const checkedFor = 30_000;

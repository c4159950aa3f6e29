/**
 * The header of a request that changes something. If the connection breaks before the answer, a phone sends all other
 * requests again by itself. `scripts/connections.kt` reads this header and removes it.
 */
export const sentOnce: Readonly<Record<string, string>> = { 'x-sent-once': 'yes' };

const patience = 10_000;

/** What an address answers with when that is data; undefined for a page, and when no answer comes in time. */
export const fetchData = async (address: string): Promise<unknown> => {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), patience);
  try {
    const reply = await fetch(address, { credentials: 'omit', signal: abort.signal });
    return await reply.json();
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
};

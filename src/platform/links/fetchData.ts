const patience = 10_000;

/** The data that a URL answers with. Undefined if the answer is a page, or comes too late. */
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

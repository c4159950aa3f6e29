/** A request to a test's back end. If the test gives no answer, the connection counts as lost. */
export interface Asked {
  /** The operation's name, or the path of a REST request. */
  name: string;
  method: string;
  headers: Record<string, string>;
  body: string | FormData | undefined;
  url: string;
}

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  /** A record is sent as JSON, and a text as it is. */
  body?: object | string;
}

let open = 0;

/** Waits until no request is running, however slow the machine is. */
export const whenNoRequestRuns = async () => {
  for (let turns = 0; turns < 10; turns = open ? 0 : turns + 1) await new Promise((resolve) => setTimeout(resolve));
};

/** Replaces the network in unit tests. Returns the list of requests that were sent. */
export const fakeBackEnd = (answer: (asked: Asked) => Answer | undefined | Promise<Answer | undefined>) => {
  const requests: Asked[] = [];
  const fetch = async (url: string, { method = 'GET', headers, body, signal }: RequestInit) => {
    const operation = typeof body === 'string' && /"operationName":"(\w+)"/.exec(body)?.[1];
    const name = operation || new URL(url, 'http://app').pathname.split('/').slice(3).join('/');
    const asked = { name, method, headers: headers as Asked['headers'], body: body as Asked['body'], url };
    requests.push(asked);
    open += 1;
    const given = await Promise.race([
      answer(asked),
      new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted')))),
    ]).finally(() => {
      open -= 1;
    });
    if (!given) throw new TypeError('Network request failed');
    const text = typeof given.body === 'string' ? given.body : JSON.stringify(given.body ?? {});
    return new Response(text, { status: given.status ?? 200, headers: given.headers });
  };
  globalThis.fetch = fetch as typeof globalThis.fetch;
  return requests;
};

/** These functions run inside the measured page, so each can use only its own code. */

/** Marks the frame in which the owner first sees an element, and counts the kilobytes of script that ran until then. */
export const watchFor = (element: string) => {
  performance.mark('opened');
  // Only scripts that have run. Others were fetched in advance.
  const run = new Set<string>();
  const note = ({ target }: Event) => target instanceof HTMLScriptElement && run.add(target.src);
  document.addEventListener('load', note, true);
  const look = () => {
    // Screens are drawn under the splash before they are shown.
    if (!document.querySelector(element)?.checkVisibility()) return requestAnimationFrame(look);
    requestAnimationFrame(() => {
      performance.mark('firstScreen');
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = files.filter(({ name }) => run.has(name));
      const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      Object.assign(window, { script: bytes / 1024 });
      // biome-ignore lint/suspicious/noConsole: the bench waits for this message.
      console.info('firstScreen');
    });
  };
  look();
};

export interface Tap {
  button: string;
  /** The elements that the tap changes, by the names of their marks. The first frame with the change sets its mark. */
  changes: Readonly<Record<string, string>>;
}

/** Taps the button, and waits until all changes show. */
export const tap = async ({ button, changes }: Tap) => {
  const read = (selector: string) => {
    const element = document.querySelector<HTMLInputElement>(selector);
    return element?.checkVisibility() ? `${element.value} ${element.textContent}` : undefined;
  };
  const before = Object.entries(changes).map(([mark, selector]) => ({ mark, selector, content: read(selector) }));
  performance.mark('tap');
  document.querySelector<HTMLElement>(button)!.click();
  for (let open = before; open.length; ) {
    await new Promise(requestAnimationFrame);
    const still = open.filter(({ selector, content }) => read(selector) === content);
    for (const { mark } of open.filter((one) => !still.includes(one))) performance.mark(mark);
    open = still;
  }
};

/** Marks each press of a key, and the frame after which its letter can be seen. */
export const watchKeys = () =>
  addEventListener(
    'keydown',
    ({ timeStamp }) => {
      performance.mark('key', { startTime: timeStamp });
      requestAnimationFrame(() => setTimeout(() => performance.mark('letter')));
    },
    true,
  );

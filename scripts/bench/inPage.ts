/** What runs in the measured page itself. Nothing here may use anything outside its own function. */

/** Marks the frame in which the owner can see an element for the first time, with the kilobytes of script until then. */
export const watchFor = (element: string) => {
  performance.mark('opened');
  // Others are only fetched ahead, for later.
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
      // biome-ignore lint/suspicious/noConsole: whoever measures hears this without asking the page.
      console.info('firstScreen');
    });
  };
  look();
};

export interface Tap {
  button: string;
  /** What the tap changes, under the names of their marks: each is set with the first frame that shows it. */
  changes: Readonly<Record<string, string>>;
}

/** Taps, and ends with the last of the changes. */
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

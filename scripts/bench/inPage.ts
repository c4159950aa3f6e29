/**
 * The functions in this file are sent as text to the page that the bench measures. So each function can't use any other
 * code of this file.
 */

/**
 * Sets the mark `firstScreen` when the owner first sees this element. Also counts the kilobytes of script that have run
 * by then.
 */
export const watchFor = (element: string) => {
  performance.mark('opened');
  // The URLs of the scripts that have run. Other scripts were only downloaded for later.
  const run = new Set<string>();
  const note = ({ target }: Event) => target instanceof HTMLScriptElement && run.add(target.src);
  document.addEventListener('load', note, true);
  const look = () => {
    // The app draws its first screen behind the splash screen, so the element may be there before the owner can see it.
    if (!document.querySelector(element)?.checkVisibility()) return requestAnimationFrame(look);
    const noteFirstScreen = () => {
      performance.mark('firstScreen');
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = files.filter(({ name }) => run.has(name));
      const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      Object.assign(window, { script: bytes / 1024 });
      // biome-ignore lint/suspicious/noConsole: the bench waits for this message.
      console.info('firstScreen');
    };
    // The browser draws the element right after `look`, and then runs this task before all others.
    scheduler.postTask(noteFirstScreen, { priority: 'user-blocking' });
  };
  look();
};

export interface Tap {
  button: string;
  /**
   * The elements that the tap changes. Each key is the name of a performance mark, and its value is the selector of an
   * element. The mark is set when the owner sees that this element has changed.
   */
  changes: Readonly<Record<string, string>>;
}

/** Taps a button, and waits until all its changes can be seen. */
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

/** Sets a mark for each press of a key, and another one when the letter can be seen. */
export const watchKeys = () =>
  addEventListener(
    'keydown',
    ({ timeStamp }) => {
      performance.mark('key', { startTime: timeStamp });
      requestAnimationFrame(() => setTimeout(() => performance.mark('letter')));
    },
    true,
  );

/** What runs in the measured page itself. Nothing here may use anything outside its own function. */

export interface Start {
  /** Milliseconds from opening the page until an owner can see and use its first screen. */
  firstScreen: number;
  /** Compressed kilobytes of script until then. */
  script: number;
}

export interface Tap {
  /** Milliseconds from a tap on a tab until it is marked as the chosen one. */
  answer: number;
  /** Milliseconds until its screen shows, too. */
  screen: number;
}

/** Tells when an element has been painted where the owner sees it, and what had been loaded by then. */
export const watchFor = (element: string) => {
  const look = () => {
    // Screens are drawn under the splash before they are shown.
    if (!document.querySelector(element)?.checkVisibility()) return requestAnimationFrame(look);
    requestAnimationFrame(() => {
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = files.filter(({ name }) => /\.js(\?|$)/.test(name));
      const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      const start: Start = { firstScreen: performance.now(), script: bytes / 1024 };
      Object.assign(window, { start });
    });
  };
  look();
};

/** Taps the second tab, and tells of the frames that mark it and draw its screen. */
export const tapSecondTab = () => {
  const tab = document.querySelectorAll('[aria-selected]')[1] as HTMLElement;
  const words = document.body.textContent;
  const start = performance.now();
  let answer = 0;
  const look = () => {
    const now = performance.now() - start;
    if (tab.getAttribute('aria-selected') === 'true') answer ||= now;
    if (!answer || document.body.textContent === words) return requestAnimationFrame(look);
    const tap: Tap = { answer, screen: now };
    Object.assign(window, { tap });
  };
  requestAnimationFrame(look);
  tab.click();
};

/** Keeps the length of the longest task from now on. */
export const watchTasks = () => {
  Object.assign(window, { longestTask: 0 });
  new PerformanceObserver((list) => {
    const longest = Math.max(...list.getEntries().map(({ duration }) => duration));
    const known = (window as unknown as { longestTask: number }).longestTask;
    Object.assign(window, { longestTask: Math.max(known, longest) });
  }).observe({ type: 'longtask' });
};

/** Taps a button, and tells of the frame that draws what it leads to. */
export const tapTo = ({ button, shown }: { button: string; shown: string }) => {
  const start = performance.now();
  const look = () => {
    if (!document.querySelector(shown)?.checkVisibility()) return requestAnimationFrame(look);
    Object.assign(window, { opened: performance.now() - start });
  };
  Object.assign(window, { opened: undefined });
  requestAnimationFrame(look);
  (document.querySelector(button) as HTMLElement).click();
};

/** Adds one to a quantity by the button beside it, and tells of the frame that shows it. */
export const tapPlus = (plus: string) => {
  const button = document.querySelector(plus) as HTMLElement;
  const field = button.parentElement?.querySelector('input') as HTMLInputElement;
  const quantity = field.value;
  const start = performance.now();
  const look = () => {
    if (field.value === quantity) return requestAnimationFrame(look);
    Object.assign(window, { plus: performance.now() - start });
  };
  requestAnimationFrame(look);
  button.click();
};

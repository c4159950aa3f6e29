import type { Page } from '@playwright/test';

/** An event that the browser records about its threads. Times are in microseconds. */
interface TraceEvent {
  name: string;
  cat: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
}

interface Task extends TraceEvent {
  dur: number;
  /** The part of `dur` in which the processor has worked. In the rest of `dur`, the task had to wait. */
  tdur: number;
}

const categories = ['toplevel', 'blink.user_timing'] as const;

/** The browser doesn't record times for very short tasks, so these are left out. */
const isTask = (event: TraceEvent): event is Task => event.name === 'ThreadControllerImpl::RunTask' && 'tdur' in event;

/**
 * Says how long a page has worked between two marks. It doesn't count the time in which the page had to wait, because
 * that depends on how busy the machine is.
 */
export class Recording {
  private readonly marks: readonly TraceEvent[];
  private readonly tasks: readonly Task[];

  constructor(events: readonly TraceEvent[]) {
    this.marks = events.filter(({ cat, ph }) => cat === categories[1] && ph === 'I');
    const page = this.marks.at(-1);
    this.tasks = events.filter(isTask).filter(({ pid, tid }) => pid === page?.pid && tid === page.tid);
  }

  private momentsOf = (mark: string) => this.marks.filter(({ name }) => name === mark).map(({ ts }) => ts);

  /**
   * The milliseconds of work between two marks. If the marks were set several times, there is a number for each time.
   */
  workBetween(from: string, to: string) {
    const ends = this.momentsOf(to);
    return this.momentsOf(from).map((start, index) => {
      const parts = this.tasks.map(({ ts, dur, tdur }) => {
        const shared = Math.min(ends[index]!, ts + dur) - Math.max(start, ts);
        return shared > 0 ? (tdur * shared) / dur : 0;
      });
      return parts.reduce((sum, part) => sum + part, 0) / 1000;
    });
  }

  /** The milliseconds of work of the longest task after this mark. */
  longestTaskSince(mark: string) {
    const [start = 0] = this.momentsOf(mark);
    return Math.max(...this.tasks.filter(({ ts }) => ts > start).map(({ tdur }) => tdur)) / 1000;
  }
}

/** Records the work of a page during `act`. */
export const record = async (page: Page, act: () => Promise<unknown>) => {
  const browser = page.context().browser()!;
  // The first `waitForFunction` adds Playwright's own code to the page. Do that now, so that it isn't measured.
  await page.waitForFunction(() => true);
  await browser.startTracing(page, { categories: [...categories] });
  await act();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
  return new Recording(traceEvents);
};

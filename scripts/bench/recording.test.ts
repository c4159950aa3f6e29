import { Recording } from './recording';

const page = { pid: 1, tid: 1 };
const mark = (name: string, ts: number) => ({ ...page, name, ts, cat: 'blink.user_timing', ph: 'I' });
const task = (ts: number, dur: number, tdur: number, thread = page) => ({
  ...thread,
  name: 'ThreadControllerImpl::RunTask',
  cat: 'toplevel',
  ph: 'X',
  ts,
  dur,
  tdur,
});

test("only the work of the page's own thread counts, without waiting", () => {
  const recording = new Recording([
    task(0, 40_000, 40_000),
    mark('tap', 50_000),
    task(45_000, 10_000, 10_000),
    // This task took 20 milliseconds, but the processor worked on it only for 10.
    task(60_000, 20_000, 10_000),
    task(60_000, 90_000, 90_000, { pid: 2, tid: 1 }),
    mark('shown', 100_000),
  ]);
  expect(recording.workBetween('tap', 'shown')).toEqual([15]);
  expect(recording.longestTaskSince('tap')).toBe(10);
});

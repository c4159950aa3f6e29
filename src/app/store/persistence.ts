import { AppState } from 'react-native';
import type { Action } from 'redux';
import type { FeatureSlice } from '@/core/feature';
import { keyValueStore, persistStorageAdapter } from '@/core/keyValueStore';
import { isObject } from '@/core/values/typeTests';
import { whenIdle } from '@/platform/device/idle';
import { recordError } from '@/platform/vendors/crashReports';

type SliceState = Readonly<Record<string, unknown>>;
type RootState = Record<string, unknown>;

interface Store {
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}

const storageKey = ({ slice }: FeatureSlice) => `root.${slice.reducerPath}`;

/**
 * A text with more letters than this counts as long. The app can't draw while it stores a long text, so it waits until
 * nobody taps.
 */
const longText = 100_000;
const pause = 2000;

const initialState = ({ slice }: FeatureSlice): SliceState => slice.reducer(undefined, { type: 'initial' } as Action);

const savedState = (entry: FeatureSlice): SliceState | undefined => {
  const text = entry.saved && keyValueStore.get(storageKey(entry));
  const saved: unknown = text && JSON.parse(String(text));
  if (!isObject(saved) || Object.keys(saved).length === 0) return undefined;
  return entry.restore ? entry.restore(saved) : saved;
};

/**
 * The state that the last run of the app has saved. `kept` has more slices, which the page has kept over a reload. If a
 * slice's saved data is broken, the slice gets its initial state.
 */
export const restoreState = (state: readonly FeatureSlice[], kept?: unknown): RootState => {
  const root: RootState = {};
  for (const entry of state) {
    try {
      const found: SliceState | undefined = Object(kept)[entry.slice.reducerPath] ?? savedState(entry);
      // The last run may have been an older version of the app, without some of the fields.
      if (found) root[entry.slice.reducerPath] = { ...initialState(entry), ...found };
    } catch (error) {
      recordError(error);
    }
  }
  return root;
};

/**
 * Writes one saved slice under its own key whenever the slice changes. If the device is full, the data under the
 * `spare` keys is deleted.
 */
const saveSlice = (entry: FeatureSlice, store: Store, spare: readonly string[]) => {
  const current = () => store.getState()[entry.slice.reducerPath] as SliceState;
  const { toSaved = (state: SliceState) => state } = entry;
  const left = entry.saved === true ? [] : (entry.saved?.except ?? []);
  const first = initialState(entry);
  let seen = current();
  let length = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isSaved = Promise.resolve(true);
  /** The latest state as text, if the text was already made. */
  let text: string | undefined;

  const toText = () => {
    try {
      const fields = Object.entries(toSaved(seen as never)).filter(([field]) => !left.includes(field));
      return JSON.stringify(Object.fromEntries(fields));
    } catch (error) {
      recordError(error);
    }
  };
  const save = async () => {
    const latest = text ?? toText();
    if (latest === undefined) return false;
    length = latest.length;
    const put = () => persistStorageAdapter.setItem(storageKey(entry), latest);
    return put()
      .catch(() => {
        if (entry.toSaved) return false;
        keyValueStore.multiRemove(spare);
        return put();
      })
      .catch(() => false);
  };
  /** Writes the latest state if it isn't written yet. Resolves to true if the device has stored it. */
  const write = () => {
    if (timer !== undefined) isSaved = save();
    clearTimeout(timer);
    timer = text = undefined;
    return isSaved;
  };
  /** Turns a large state into text now, and writes the text in a later task. The app can handle a tap in between. */
  const writeInSteps = () => {
    if (timer === undefined) return;
    text = toText();
    whenIdle(() => text !== undefined && write());
  };

  store.subscribe(() => {
    const before = seen;
    seen = current();
    if (seen === before) return;
    if (Object.keys(seen).every((field) => left.includes(field) || seen[field] === before[field])) return;
    clearTimeout(timer);
    text = undefined;
    const isLong = entry.toSaved !== undefined || length > longText;
    timer = isLong && seen !== first ? setTimeout(() => whenIdle(writeInSteps), pause) : setTimeout(write);
  });
  return { name: entry.slice.reducerPath, write };
};

/**
 * Saves the slices on the device each time they change. `flush` writes all waiting changes at once. It returns the
 * names of the slices that couldn't be written.
 */
export const persistState = (state: readonly FeatureSlice[], store: Store) => {
  // These slices may be deleted to make room, because the services can send their data again.
  const spare = state.filter(({ toSaved }) => toSaved).map(storageKey);
  const slices = state.filter(({ saved }) => saved).map((entry) => saveSlice(entry, store, spare));
  const flush = async () => {
    const saved = await Promise.all(slices.map(({ write }) => write()));
    return slices.filter((_, index) => !saved[index]).map(({ name }) => name);
  };
  AppState.addEventListener('change', (appState) => {
    if (appState !== 'active') flush();
  });
  return { flush };
};

import { useMemo, useRef, useState } from 'react';
import { recordFault } from './requestFailure';
import { type Loaded, useLoad } from './useLoad';
import { useRetryWithConnection } from './useRetryWithConnection';

export interface Page<Item, Next> {
  items: readonly Item[];
  /** Passed to `load` to get the next page. It is missing on the last page. */
  next?: Next | null;
}

/** The first pages of the list, joined into one. `length` is their number. It is 1 until the list loads again. */
interface Beginning<Item, Next> extends Page<Item, Next> {
  length: number;
}

interface Further<Item, Next> {
  /** The first pages of the list. `pages` come after them. */
  first?: Beginning<Item, Next>;
  pages: readonly Page<Item, Next>[];
  status: 'loaded' | 'loadingMore' | 'moreFailed';
  removed: readonly unknown[];
  /** The items that have come so far while the list loads again. */
  renewed: readonly Item[];
}

export interface Pages<Item> extends Pick<Loaded<unknown>, 'isReloading' | 'refusal' | 'reload'> {
  items: readonly Item[];
  /** The last two values are about the next page. */
  status: Loaded<unknown>['status'] | 'loadingMore' | 'moreFailed';
  /** Missing once the last page has loaded. */
  loadMore?: () => void;
  /** Loads the failed page again. */
  retry: () => void;
  /** Removes a deleted item without loading the list again, so that the list doesn't scroll. */
  remove: (id: unknown) => void;
}

const nothingFurther = { pages: [], status: 'loaded', removed: [], renewed: [] } as const;

const isNone = (next: unknown): next is undefined | null | '' => next === undefined || next === null || next === '';

/** If a record comes twice, it stays at its first position, but shows its latest data. */
const eachOnce = <Item extends object>(items: readonly Item[]) => [
  ...new Map(items.map((item) => [('id' in item && item.id) || item, item])).values(),
];

/**
 * A list that loads page by page. `load` gets the `next` of the page before. For the first page, it gets nothing. If
 * `key` changes, the list starts again from the first page. If `key` is false, nothing loads.
 */
export const usePages = <Item extends object, Next = string | number>(
  load: (next?: Next) => Promise<Page<Item, Next>>,
  key?: string | false,
): Pages<Item> => {
  const runs = useRef(0);
  /**
   * When the list loads again, it loads as many pages as before, so that the owner stays at the same position. Each
   * page shows as soon as it comes. If the list starts to load once more, this run stops.
   */
  const loadShown = async (): Promise<Beginning<Item, Next>> => {
    const run = ++runs.current;
    const length = first ? first.length + further.pages.length : 1;
    let { items, next } = await load();
    for (let page = 1; page < length && !isNone(next) && run === runs.current; page++) {
      change({ renewed: items });
      const more = await load(next);
      items = [...items, ...more.items];
      next = more.next;
    }
    return { items, next, length };
  };
  const { status, data: first, refusal, isReloading, reload } = useLoad(loadShown, key);
  const [held, setHeld] = useState<Further<Item, Next>>(nothingFurther);
  const beginning: Further<Item, Next> = { first, ...nothingFurther };
  const further = first && held.first === first ? held : beginning;
  const change = (changed: Partial<Further<Item, Next>>) =>
    setHeld((now) => ({ ...(now.first === first ? now : beginning), ...changed }));
  const { next } = further.pages.at(-1) ?? first ?? {};
  const isLast = isNone(next);
  /** The list whose next page is loading. */
  const asked = useRef<typeof first>(undefined);

  const loadNext = async () => {
    if (!first || isLast || asked.current === first) return;
    asked.current = first;
    change({ status: 'loadingMore' });
    const ended = await load(next).then(
      (page) => ({ pages: [...further.pages, page], status: 'loaded' as const }),
      (error) => {
        recordFault(error);
        return { status: 'moreFailed' as const };
      },
    );
    // If another list has replaced this one in the meantime, drop the page.
    if (asked.current !== first) return;
    change(ended);
    asked.current = undefined;
  };

  const retry = () => {
    if (status === 'failed') reload();
    else if (further.status === 'moreFailed') loadNext();
  };
  useRetryWithConnection(() => further.status === 'moreFailed' && loadNext());

  const { removed, renewed } = further;
  const items = useMemo(() => {
    const known = [first, ...further.pages].flatMap((page) => page?.items ?? []);
    return eachOnce([...renewed, ...known, ...renewed]).filter((item) => !('id' in item && removed.includes(item.id)));
  }, [first, further.pages, removed, renewed]);
  return {
    items,
    status: status === 'loaded' ? further.status : status,
    // While the owner is at the end of the list, the list calls `loadMore` again and again. So `loadMore` doesn't load
    // a page that has failed. Use `retry` for that.
    loadMore: isLast ? undefined : () => void (further.status === 'loaded' && loadNext()),
    retry,
    remove: (id) => change({ removed: [...removed, id] }),
    refusal,
    isReloading,
    reload,
  };
};

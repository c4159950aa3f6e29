import { useMemo, useRef, useState } from 'react';
import { recordFault } from './requestFailure';
import { type Loaded, useLoad } from './useLoad';
import { useRetryWithConnection } from './useRetryWithConnection';

export interface Page<Item, Next> {
  items: readonly Item[];
  /** Names the page after this one. Missing on the last. */
  next?: Next | null;
}

/** What was loaded at once: the first page, or as many as were there. */
interface Beginning<Item, Next> extends Page<Item, Next> {
  length: number;
}

interface Further<Item, Next> {
  /** From it these go on: a new one takes their place, too. */
  first?: Beginning<Item, Next>;
  pages: readonly Page<Item, Next>[];
  status: 'loaded' | 'loadingMore' | 'moreFailed';
  removed: readonly unknown[];
  /** What has come so far of the list that is loaded anew. */
  renewed: readonly Item[];
}

export interface Pages<Item> extends Pick<Loaded<unknown>, 'isReloading' | 'refusal' | 'reload'> {
  items: readonly Item[];
  /** The last two speak of the next page, below what is there. */
  status: Loaded<unknown>['status'] | 'loadingMore' | 'moreFailed';
  /** Missing once the last page is there. */
  loadMore?: () => void;
  /** Asks again for the page that has failed. */
  retry: () => void;
  /** Takes out what was deleted, so that its owner stays where they are in the list. */
  remove: (id: unknown) => void;
}

const nothingFurther = { pages: [], status: 'loaded', removed: [], renewed: [] } as const;

const isNone = (next: unknown): next is undefined | null | '' => next === undefined || next === null || next === '';

/** Each record once: in its first place, as it was told last. */
const eachOnce = <Item extends object>(items: readonly Item[]) => [
  ...new Map(items.map((item) => [('id' in item && item.id) || item, item])).values(),
];

/**
 * A list that comes page by page. `load` gets what the page before has called `next`, and nothing for the first; `key`
 * names all that the list depends on, as for `useLoad`.
 */
export const usePages = <Item extends object, Next = string | number>(
  load: (next?: Next) => Promise<Page<Item, Next>>,
  key?: string | false,
): Pages<Item> => {
  const runs = useRef(0);
  /**
   * Loaded anew, the list is as long as before: its owner stays where they are. Each page shows as it comes, since the
   * first one tells what was just ordered or cancelled. A later run ends this one.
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
  /** The list whose next page is out. */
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
    // Another list may have taken the place of this one.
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
    // The end of a list is reached again and again; a failed page waits for its owner or the connection.
    loadMore: isLast ? undefined : () => void (further.status === 'loaded' && loadNext()),
    retry,
    remove: (id) => change({ removed: [...removed, id] }),
    refusal,
    isReloading,
    reload,
  };
};

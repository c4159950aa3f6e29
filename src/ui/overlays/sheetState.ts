import { createContext, useContext, useLayoutEffect, useState } from 'react';

/** What an open sheet remembers for its content. */
export const SheetMemory = createContext<Map<string, unknown> | undefined>(undefined);

/**
 * As `useState`, for what is typed or chosen inside a sheet: while another screen covers it, a sheet draws nothing, and
 * its content would begin anew. Elsewhere it is the same as `useState`.
 */
export const useSheetState = <T>(name: string, initial: T | (() => T)) => {
  const memory = useContext(SheetMemory);
  const [value, setValue] = useState<T>(() => {
    if (memory?.has(name)) return memory.get(name) as T;
    return initial instanceof Function ? initial() : initial;
  });
  const [begun] = useState(value);
  useLayoutEffect(() => {
    // What nobody has changed begins with what is known by then.
    if (value !== begun || memory?.has(name)) memory?.set(name, value);
  }, [memory, name, value]);
  return [value, setValue] as const;
};

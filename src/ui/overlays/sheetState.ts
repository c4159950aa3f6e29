import { createContext, useContext, useLayoutEffect, useState } from 'react';

/** The values that a sheet stores for its content while the sheet is open. */
export const SheetMemory = createContext<Map<string, unknown> | undefined>(undefined);

/**
 * Like `useState`, for data that the owner types or chooses inside a sheet. Normal state would be lost while another
 * screen covers the sheet.
 */
export const useSheetState = <T>(name: string, initial: T | (() => T)) => {
  const memory = useContext(SheetMemory);
  const [value, setValue] = useState<T>(() => {
    if (memory?.has(name)) return memory.get(name) as T;
    return initial instanceof Function ? initial() : initial;
  });
  const [begun] = useState(value);
  useLayoutEffect(() => {
    // Store the value only if the owner has changed it. If no value is stored, the sheet shows the newest data when the
    // owner comes back to it.
    if (value !== begun || memory?.has(name)) memory?.set(name, value);
  }, [memory, name, value]);
  return [value, setValue] as const;
};

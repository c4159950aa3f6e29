import { createContext, useContext, useLayoutEffect, useState } from 'react';

/** The values that a sheet stores for its content while the sheet is open. */
export const SheetMemory = createContext<Map<string, unknown> | undefined>(undefined);

/**
 * Like `useState`, for data that the owner types or chooses inside a sheet. While another screen covers a sheet, the
 * sheet draws nothing, and normal state would be lost. Outside a sheet it is the same as `useState`.
 */
export const useSheetState = <T>(name: string, initial: T | (() => T)) => {
  const memory = useContext(SheetMemory);
  const [value, setValue] = useState<T>(() => {
    if (memory?.has(name)) return memory.get(name) as T;
    return initial instanceof Function ? initial() : initial;
  });
  const [begun] = useState(value);
  useLayoutEffect(() => {
    // Keep only a value that the owner has changed. Any other value starts with the latest data when the sheet is drawn
    // again.
    if (value !== begun || memory?.has(name)) memory?.set(name, value);
  }, [memory, name, value]);
  return [value, setValue] as const;
};

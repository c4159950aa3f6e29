import { type Ref, useImperativeHandle, useRef } from 'react';

/** Returns a ref for an element that the component uses itself. The caller's `ref` gets the same element. */
export const useOwnRef = <T>(ref: Ref<T> | undefined) => {
  const own = useRef<T>(null);
  useImperativeHandle(ref, () => own.current as T, []);
  return own;
};

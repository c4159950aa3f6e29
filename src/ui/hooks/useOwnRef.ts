import { type Ref, useImperativeHandle, useRef } from 'react';

/** A component's own hold on what it also hands to whoever gives it a `ref`. */
export const useOwnRef = <T>(ref: Ref<T> | undefined) => {
  const own = useRef<T>(null);
  useImperativeHandle(ref, () => own.current as T, []);
  return own;
};

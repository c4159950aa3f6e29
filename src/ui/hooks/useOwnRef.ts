import { type Ref, useImperativeHandle, useRef } from 'react';

/** Gives a component its own ref to an object that it also gives to its caller by `ref`. */
export const useOwnRef = <T>(ref: Ref<T> | undefined) => {
  const own = useRef<T>(null);
  useImperativeHandle(ref, () => own.current as T, []);
  return own;
};

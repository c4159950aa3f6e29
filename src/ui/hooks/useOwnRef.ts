import { type Ref, useImperativeHandle, useRef } from 'react';

/** For a component that gives an object to its caller by `ref`, but also uses the object itself. */
export const useOwnRef = <T>(ref: Ref<T> | undefined) => {
  const own = useRef<T>(null);
  useImperativeHandle(ref, () => own.current as T, []);
  return own;
};

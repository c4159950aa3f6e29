import { NavigationContainer, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { type PropsWithChildren, useCallback } from 'react';

interface Props {
  /** Where the handle of this container is kept while it is on screen. */
  container: { current: NavigationContainerRef<ParamListBase> | null | false };
}

const noTitle = { enabled: false };

export const RootNavigationContainer = ({ container, children }: PropsWithChildren<Props>) => {
  const hold = useCallback(
    (handle: NavigationContainerRef<ParamListBase> | null) => {
      container.current = handle;
      return () => {
        if (container.current === handle) container.current = null;
      };
    },
    [container],
  );
  return (
    <NavigationContainer ref={hold} documentTitle={noTitle}>
      {children}
    </NavigationContainer>
  );
};

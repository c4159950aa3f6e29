import { useCallback, useMemo } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { dispatch, read } from '@/core/state/store';
import {
  type ActiveMetaData,
  activeMetaDataSlice,
  clearActiveMetaData,
  updateActiveMetaData,
} from '@/ui/state/activeMetaDataSlice';

/**
 * Stores the parameters that describe this screen in analytics events. They are removed when the screen loses the
 * focus.
 */
export const useActiveMetaData = (metaData: ActiveMetaData = null) => {
  // Screens create a new object at each render, so only its content is compared.
  const content = JSON.stringify(metaData);
  const current = useMemo((): ActiveMetaData => JSON.parse(content), [content]);
  useScreenFocusEffect(
    useCallback(() => {
      if (current === null) return;
      dispatch(updateActiveMetaData(current));
      return () => {
        // Clear only this screen's data, because the next screen may already have stored its own.
        if (read(activeMetaDataSlice.selectors.all) === current) dispatch(clearActiveMetaData());
      };
    }, [current]),
  );
};

import { useCallback, useMemo } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { dispatch, read } from '@/core/state/store';
import {
  type ActiveMetaData,
  activeMetaDataSlice,
  clearActiveMetaData,
  updateActiveMetaData,
} from '@/ui/state/activeMetaDataSlice';

/** Publishes what describes the screen for as long as it has focus. */
export const useActiveMetaData = (metaData: ActiveMetaData = null) => {
  // Screens write the record anew at each render; only new contents count.
  const content = JSON.stringify(metaData);
  const current = useMemo((): ActiveMetaData => JSON.parse(content), [content]);
  useScreenFocusEffect(
    useCallback(() => {
      if (current === null) return;
      dispatch(updateActiveMetaData(current));
      return () => {
        // The next screen may have published its own before this one lost the focus.
        if (read(activeMetaDataSlice.selectors.all) === current) dispatch(clearActiveMetaData());
      };
    }, [current]),
  );
};

import { useEffect, useRef } from 'react';
import { CURSOR_TYPES, TYPES } from '@/contract/catalog';
import { dispatch, read } from '@/core/state/store';
import { getCustomList, loadMarketingTools } from '@/marketing/requests/marketingTools';
import { handleCursor } from '@/marketing/rules/tools';
import { customListSlice, updateCustomListLoadState } from '@/marketing/state/customListSlice';
import { recordFault } from '@/services/requests/requestFailure';

/**
 * Loads the product lists of a supplier. The hook does this only once after the app has started, even if the supplier
 * changes. The returned function loads the next page of lists.
 */
export const useGetCustomList = (merchantId: string) => {
  const next = useRef<string>(undefined);
  const isOut = useRef(false);
  const load = async (request: () => ReturnType<typeof loadMarketingTools>) => {
    if (isOut.current) return;
    isOut.current = true;
    try {
      const { cursors } = await request();
      next.current = handleCursor(cursors, CURSOR_TYPES.CUSTOM_LIST_CURSOR);
      dispatch(updateCustomListLoadState({ isCustomListsLoadedAlready: true }));
    } catch (error) {
      // After a failure, the stored lists stay. They load again when another screen shows them.
      recordFault(error);
    } finally {
      isOut.current = false;
    }
  };
  useEffect(() => {
    if (!read(customListSlice.selectors.isCustomListsLoadedAlready)) load(() => getCustomList(merchantId));
  }, [merchantId]);
  return () => {
    const after = next.current;
    if (after) load(() => loadMarketingTools({ types: [TYPES.CUSTOM_LIST], merchantId, after }));
  };
};

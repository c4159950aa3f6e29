import { useEffect } from 'react';
import { view_popup } from '@/analytics/events/popups';

/** Sends an event each time a dialog appears. */
export const useViewPopup = (isVisible: boolean, parameters: () => object) => {
  useEffect(() => {
    if (isVisible) view_popup({ parameters: parameters() });
  }, [isVisible]);
};

import { useEffect } from 'react';
import { view_popup } from '@/analytics/events/popups';

/** Reports a dialog each time it comes up. */
export const useViewPopup = (isVisible: boolean, parameters: () => object) => {
  useEffect(() => {
    if (isVisible) view_popup({ parameters: parameters() });
  }, [isVisible]);
};

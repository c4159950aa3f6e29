import { useEffect } from 'react';
import { timeOnScreen } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import type { LedraBillRecord } from '@/contract/records/credit';

interface Opened {
  screen: string;
  bill: LedraBillRecord;
  previousScreenName?: string;
  ttiTimeStart?: number;
  componentName?: string;
  /** Sends the event which says that the owner has opened this screen. */
  report?: (event: { parameters: object }) => void;
}

/** Sends events about opening a bill, each time the screen shows another bill. */
export const useBillReports = ({ screen, bill, previousScreenName, ttiTimeStart, componentName, report }: Opened) => {
  useEffect(() => {
    report?.({
      parameters: {
        previous_screen_name: previousScreenName,
        time_spent: timeOnScreen(),
        merchant_id: '',
        current_screen_category: '',
        current_screen_name: screen,
      },
    });
  }, [bill.id, previousScreenName]);
  useEffect(() => {
    callTTIEvent({ current_screen_name: screen, componentName, previousScreenName, startTime: ttiTimeStart });
  }, [ttiTimeStart]);
};

import { useState } from 'react';
import { tellFailure } from '@/services/requests/tellFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { SEND_REMINDER } from '@/storetools/requests/customers/customerDocuments';

/** Sends a customer a text about what they owe. Whatever the service answers, it has taken the reminder. */
export const useSukiReminder = () => {
  const [showSuccessBottomSheet, setShowSuccessBottomSheet] = useState(false);
  const { queryData, error, loading } = useZTMutation<unknown, { id: string; amount: string }>({
    query: SEND_REMINDER,
    location: 'SEND_REMINDER',
    onCompleted: () => setShowSuccessBottomSheet(true),
    onError: (failure) => {
      setShowSuccessBottomSheet(false);
      tellFailure(failure);
    },
  });
  return { sendReminder: queryData, error, loading, showSuccessBottomSheet, setShowSuccessBottomSheet };
};

import { useState } from 'react';
import { appStrings } from '@/core/appStrings';
import { showAlert } from '@/platform/messages/alert';
import { refusalOf } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { SEND_REMINDER } from '@/storetools/requests/customers/customerDocuments';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';

/** Sends a customer a text message about the debt. The service sends a new message for each request. */
export const useSukiReminder = () => {
  const [showSuccessBottomSheet, setShowSuccessBottomSheet] = useState(false);
  const { queryData, error, loading } = useZTMutation<unknown, { id: string; amount: string }>({
    query: SEND_REMINDER,
    location: 'SEND_REMINDER',
    onCompleted: () => setShowSuccessBottomSheet(true),
    onError: (failure) => {
      setShowSuccessBottomSheet(false);
      const refusal = refusalOf(failure);
      // With a button, the message stays until the owner presses it. An owner who misses the message sends the text again.
      if (refusal === undefined) showAlert('', texts.REMINDER_NOT_KNOWN, [{ text: appStrings.OK }]);
      else Toast({ message: refusal, isShort: false });
    },
  });
  const sendReminder = async (reminder: { variables: { id: string; amount: string } }) => {
    if (!(await warnIfOffline())) await queryData(reminder);
  };
  return { sendReminder, error, loading, showSuccessBottomSheet, setShowSuccessBottomSheet };
};

import type { ReactNode } from 'react';
import { appStrings } from '@/core/appStrings';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';
import { Dialog } from './Dialog';

interface AskProps {
  picture?: ReactNode;
  question: string;
  /** Says what happens if the owner agrees. */
  message?: string;
  yes: ZTButtonProps;
  /** Called when the owner cancels or presses the phone's back button. It should only close the dialog. */
  onNo: () => void;
}

/** Asks the owner before an action that can't be undone. The dialog is open as long as the caller renders it. */
export const Ask = ({ picture, question, message, yes, onNo }: AskProps) => (
  <Dialog
    isDark
    onCloseModal={null}
    onRequestClose={onNo}
    picture={picture}
    title={question}
    message={message}
    primary={yes}
    secondary={{ label: appStrings.CANCEL, onPress: onNo, isDisabled: yes.isLoading }}
  />
);

import type { ReactNode } from 'react';
import { appStrings } from '@/core/appStrings';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';
import { Dialog } from './Dialog';

interface AskProps {
  picture?: ReactNode;
  question: string;
  /** What follows from it. */
  message?: string;
  /** The button that does it. */
  yes: ZTButtonProps;
  /** Leaves all as it is; the phone's back does the same. */
  onNo: () => void;
}

/** Asks, for as long as it is drawn, before something is done that can't be undone. */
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

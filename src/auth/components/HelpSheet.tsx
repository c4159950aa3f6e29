import { memo, type ReactNode, type RefObject } from 'react';
import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { signInTexts as texts } from '@/auth/signInTexts';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { HotlineButton } from './HotlineButton';

interface HelpSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  screenName: string;
  title?: string;
  /** A button for another way to get help. */
  children?: ReactNode;
}

/** A sheet with a button that calls the hotline. */
export const HelpSheet = memo(
  ({ sheetRef, screenName, title = verifyOtpTexts.resendButton.subHeader, children }: HelpSheetProps) => (
    <FittingSheet sheetRef={sheetRef} title={title} text={texts.HELP_IS_A_CALL_AWAY} testID="help-sheet">
      <HotlineButton screenName={screenName} />
      {children}
    </FittingSheet>
  ),
);

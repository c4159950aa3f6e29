import type { RefObject } from 'react';
import { appStrings } from '@/core/appStrings';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';

const id = qrPhTestIds.qrCodeScreen.BASE + qrPhTestIds.qrCodeScreen.NEED_HELP_SHEET;

interface NeedHelpSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  screenName: string;
}

/** Lets the owner report a problem with QR payments, or check earlier reports. */
export const NeedHelpSheet = ({ sheetRef, screenName: current_screen_name }: NeedHelpSheetProps) => {
  const { navigateToAddIssue, navigateToCheckReportedIssueStatus } = useNavigateToReportTicketWebView();
  const close = () => closeBottomSheetByRef(sheetRef);
  return (
    <FittingSheet sheetRef={sheetRef} title={texts.NEED_HELP} testID={id}>
      <LargeButton
        label={appStrings.REPORT_AN_ISSUE}
        onPress={() => {
          close();
          navigateToAddIssue({ tracking_id: '' }, { current_screen_name });
        }}
      />
      <LargeButton
        isPlain
        label={texts.MY_REPORTS}
        onPress={() => {
          close();
          navigateToCheckReportedIssueStatus({ merchant_order_id: '', tracking_id: '' }, { current_screen_name });
        }}
      />
    </FittingSheet>
  );
};

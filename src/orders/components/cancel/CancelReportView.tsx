import { useRef } from 'react';
import { View } from 'react-native';
import { useInitiateCancelOrder } from '@/analytics/events/orders';
import { click_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ParcelRecord } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { cancelTexts as texts } from '@/orders/cancelTexts';
import { TourHint } from '@/orders/components/tour/TourHint';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { isOrderCancellable, orderStatusDisplay } from '@/orders/rules/orderStatusDisplay';
import { activitiesTestIds } from '@/orders/testIds';
import { tourTexts } from '@/orders/tourTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { createStyles } from '@/ui/theme/createStyles';

interface CancelReportViewProps {
  id?: string;
  referenceId?: string;
  /** The order's status as the owner sees it. */
  status?: string;
  parcels?: readonly ParcelRecord[];
  onCancel?: () => void;
  isCancelling?: boolean;
  testID?: string;
}

const ids = activitiesTestIds.TRACK_MY_ORDER;
const current_screen_name = screenNames.OrderInvoiceActivity;
const reportClick = (button: string) => click_button({ parameters: { 'Button Name': button, current_screen_name } });

/** Lets the owner cancel an order, or report a problem with it. */
export const CancelReportView = ({
  id = '',
  referenceId = '',
  status = '',
  parcels = [],
  onCancel,
  isCancelling = false,
  testID = '',
}: CancelReportViewProps) => {
  const styles = useStyles();
  const help = useRef<BottomSheet>(null);
  const { runInitiateCancelOrder } = useInitiateCancelOrder();
  const { navigateToAddIssue, navigateToCheckReportedIssueStatus } = useNavigateToReportTicketWebView();
  const tracking = id ? { tracking_id: id } : undefined;

  const showHelp = () => {
    view_popup({ parameters: { PopUpName: popUpNames.NeedHelp, current_screen_name } });
    reportClick(ButtonNames.NEED_HELP);
    showBottomSheetByRef(help);
  };
  const cancel = () => {
    const { status: order_status, merchant_id } = parcels[0] ?? {};
    runInitiateCancelOrder({ order_status, order_id: referenceId, merchant_id, current_screen_name });
    onCancel?.();
  };
  const addIssue = () => {
    reportClick(ButtonNames.REPORT_ISSUE);
    closeBottomSheetByRef(help);
    navigateToAddIssue(tracking, { order_status: status, tracking_id: id || referenceId, current_screen_name });
  };
  const seeIssues = () => {
    reportClick(ButtonNames.SEE_ISSUE_STATUS);
    closeBottomSheetByRef(help);
    const order = { merchant_order_id: referenceId, ...tracking };
    navigateToCheckReportedIssueStatus(order, { order_status: status, ...order, current_screen_name });
  };
  return (
    <View style={styles.actions}>
      <TourHint step={storageKeys.ORDER_TRACK_NEED_HELP} text={tourTexts.HELP_HINT} placement="above">
        <LargeButton
          isPlain
          label={texts.NEED_HELP}
          iconComponent={<FAIcon icon={iconNames.MESSAGES_QUESTION} size={20} color={styles.outlined.borderColor} />}
          buttonStyles={status !== orderStatusDisplay.DELIVERED.name && styles.outlined}
          onPress={showHelp}
          buttonTestID={testID + ids.NEED_HELP_BTN}
        />
      </TourHint>
      {isOrderCancellable(status) && (
        <TourHint step={storageKeys.ORDER_TRACK_CANCEL_ORDER} text={tourTexts.CANCEL_HINT} placement="above">
          <LargeButton
            isPlain
            label={texts.CANCEL_ORDER}
            onPress={cancel}
            isLoading={isCancelling}
            buttonTestID={testID + ids.CANCEL_ORDER_BTN}
          />
        </TourHint>
      )}
      <FittingSheet sheetRef={help} title={texts.NEED_HELP} testID="order-help-sheet">
        <LargeButton
          label={appStrings.REPORT_AN_ISSUE}
          onPress={addIssue}
          buttonTestID={testID + ids.REPORT_AN_ISSUE}
        />
        <LargeButton
          isPlain
          label={texts.SEE_STATUS_OF_AN_ISSUE_CAPITAL}
          onPress={seeIssues}
          buttonTestID={testID + ids.STATUS_ISSUE}
        />
      </FittingSheet>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  actions: { gap: 8 },
  outlined: { borderWidth: 2, borderColor: theme.primaryBase },
}));

import { View } from 'react-native';
import { click_activity_cta } from '@/analytics/events/engagement';
import { ACTIVITY_ACTION_KEYS, ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { ActivityAction } from '@/contract/records/activity';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { isEmpty } from '@/core/values/isEmpty';
import { openCreditReport } from '@/credit/components/openCreditReport';
import { endingTexts } from '@/eservices/endingTexts';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { useGetDuriduReceipt } from '@/orders/requests/useGetDuriduReceipt';
import { activityStage, type ProcessedActivity } from '@/orders/rules/activities/activityDetails';
import { toCoinEntry } from '@/orders/rules/activities/toCoinEntry';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { openCoinReport } from '@/wallet/components/openCoinReport';

const screenName = screenNames.ActivityDetails;
const { report_issue, view_receipt } = ACTIVITY_ACTION_KEYS;
const { myDUridu, myLedra, myTokara } = ACTIVITY_CATEGORY_CAMELCASE_NAMES;

/** Action -> the icon and the border of its button. An action that isn't in this list gets a plain button. */
const ACTIVITY_DETAILS_ACTIONS: Readonly<Record<string, { icon: string; borderWidth: number }>> = {
  [report_issue]: { icon: iconNames.CIRCLE_EXCLAMATION, borderWidth: 1 },
  [view_receipt]: { icon: iconNames.FILE_LINES, borderWidth: 1 },
};

/**
 * The category under which the owner reports a problem. Activities about e-services, credit or coins keep their own
 * category. For all others, the payment method decides.
 */
const reportedAs = ({ category, payment_method = '' }: ProcessedActivity['data']) => {
  if (category === myDUridu || category === myLedra || category === myTokara) return category;
  return { [PAYMENT_METHODS.LEDRA]: myLedra, [PAYMENT_METHODS.TOKARA]: myTokara }[payment_method.toLowerCase()];
};

/** Buttons for what the owner can do about an activity. */
export const ActivityActionsCard = ({ activityActions, data }: ProcessedActivity) => {
  const styles = useStyles();
  const { primaryBase } = useTheme();
  const { navigateToAddIssue, isLoading } = useNavigateToReportTicketWebView();
  const { id, category, subcategory, app_status: order_status = '' } = data;
  const { pending, waitFor, leave, isAwaited } = usePending();
  const { runGetReceipt } = useGetDuriduReceipt({
    orderId: id,
    onCompleted: (receiptUrl) => {
      if (!isAwaited()) return;
      const params = { receiptUrl, screenName: screenNames.TransactionReceiptScreen, navigateBack: true };
      navigate('LoadStack', { screen: 'ReceiptViewScreen', params });
    },
    onFailed: () => isAwaited() && Toast({ message: endingTexts.NO_RECEIPT }),
  });
  const [first] = activityActions;
  const isOfCoins = category === myTokara;
  const canReportCoins =
    first?.key === report_issue && activityStage(order_status) === 'SUCCESS' && !isEmpty(data.additional_data);
  if (envConfig.HIDE_WALLETS || !first || (isOfCoins && !canReportCoins)) return null;

  const act = (action: ActivityAction) => {
    click_activity_cta({
      parameters: {
        button_name: action.key,
        position: activityActions.indexOf(action),
        subcategory,
        category,
        current_screen_name: screenName,
      },
    });
    if (action.key === view_receipt) {
      if (id) waitFor(appStrings.GETTING_RECEIPT, () => runGetReceipt());
      return;
    }
    if (action.key !== report_issue) return;
    const kind = reportedAs(data);
    if (kind === myTokara) return openCoinReport(toCoinEntry(data, action), screenName);
    if (kind === myLedra) return openCreditReport(action.parameters, screenName);
    if (kind !== myDUridu) return;
    navigateToAddIssue(
      {
        order_status,
        order_id: String(id ?? ''),
        tracking_id: '',
        selected_issue_type_id: String(action.data?.issue_type ?? ''),
        selected_concern_id: String(action.data?.concern ?? ''),
      },
      { order_status, order_id: id, current_screen_name: screenName },
    );
  };
  return (
    <View style={styles.actions}>
      {activityActions.map((action) => {
        const { icon, borderWidth = 0 } = ACTIVITY_DETAILS_ACTIONS[action.key ?? ''] ?? {};
        return (
          <ZTButton
            key={action.label}
            label={action.label}
            onPress={() => act(action)}
            isDisabled={isLoading}
            iconComponent={icon ? <FAIcon icon={icon} size={14} color={primaryBase} /> : undefined}
            buttonStyles={[styles.button, { borderWidth }]}
            textStyles={styles.label}
            buttonTestID={`${screenName}-${action.label}`}
          />
        );
      })}
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  actions: { gap: 8, paddingTop: 16 },
  button: {
    ...Containers.rowCenterCenter,
    gap: 8,
    minHeight: 48,
    borderRadius: 8,
    borderColor: theme.primaryBase,
  },
  label: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));

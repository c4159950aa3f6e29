import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { view_my_order_details } from '@/analytics/events/orders';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { ServiceSaleDetail } from '@/contract/records/eServicePayment';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { currencySign } from '@/core/settings/currency';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { endingTexts } from '@/eservices/endingTexts';
import { isReportIssueButtonPresent, isViewReceiptButtonPresent, saleActions } from '@/eservices/rules/saleDetails';
import { StatusPill } from '@/eservices/sales/components/StatusPill';
import { Tile } from '@/eservices/sales/components/Tile';
import { salesTexts as texts } from '@/eservices/sales/texts';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { useGetDuriduReceipt } from '@/orders/requests/useGetDuriduReceipt';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.TransactionDetailScreen;

/** Shows one sale through the services. */
const DUriduTransactionDetail = ({ route: { params }, navigation }: ScreenProps<'DUriduTransactionDetail'>) => {
  const styles = useStyles();
  const { order_id = '', provider_name = '', client_id = '' } = params;
  const loaded = useLoadedRest<{ details?: readonly ServiceSaleDetail[] }>({
    baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
    path: restPaths.TRANSACTION_HISTORY.GET_DETAILS,
    params: order_id ? { order_id } : { user_reference_no: client_id },
  });
  const details = loaded.data?.details ?? [];
  const [summary] = details;
  const { receipt, report } = saleActions(details);
  const { status = '', product_offering = '' } = summary ?? {};
  const { pending, waitFor, leave, isAwaited } = usePending();
  const { navigateToAddIssue, isLoading } = useNavigateToReportTicketWebView();
  const { runGetReceipt } = useGetDuriduReceipt({
    orderId: order_id,
    onCompleted: (receiptUrl) =>
      isAwaited() &&
      navigation.navigate('LoadStack', {
        screen: 'ReceiptViewScreen',
        params: { receiptUrl, screenName: screenNames.TransactionReceiptScreen, navigateBack: true },
      }),
    onFailed: (failure) => isAwaited() && Toast({ message: failure?.text || endingTexts.NO_RECEIPT }),
  });

  const isThere = summary !== undefined;
  useEffect(() => {
    if (!isThere) return;
    const place = { merchant_id: '', screen_name: screenName };
    view_my_order_details().runViewOrderDetails({ order_id, order_status: status, ...place });
    callTTIEvent({
      current_screen_name: screenName,
      componentName: ttiComponentNames.E_KALYO_HISTORY.transactionDetails,
      startTimeToInteractionKey: storageKeys.TTI_START_TXN_HISTORY_DETAIL,
      previousScreenName: screenHistory().previousScreen,
      provider: provider_name,
      service: product_offering,
    });
  }, [isThere]);

  const onPressBack = () => {
    // If the screen was opened with a `client_id`, the owner may not have come from the list of sales. So the back
    // button opens the home of the services.
    if (client_id) navigation.navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
    else navigation.goBack();
  };
  useBackHandler({ onPressBack });

  const handleViewReceipt = () => {
    click_button({
      parameters: {
        'Button Name': ButtonNames.VIEW_RECEIPT,
        merchant_id: provider_name,
        current_screen_name: screenName,
      },
    });
    if (order_id) waitFor(appStrings.GETTING_RECEIPT, () => runGetReceipt());
  };
  const handleReportAnIssue = () =>
    navigateToAddIssue(
      {
        order_status: status,
        order_id,
        tracking_id: '',
        selected_issue_type_id: '2',
        selected_concern_id: String(report?.mapping?.concern ?? ''),
      },
      { order_status: status, order_id, current_screen_name: screenName },
    );

  const hasReceipt = isViewReceiptButtonPresent(details);
  const button = (label: string, icon: string, onPress: () => void, hasEdge: boolean) => (
    <ZTButton
      label={label}
      onPress={onPress}
      isDisabled={isLoading}
      iconComponent={<FAIcon icon={icon} size={18} color={styles.label.color} />}
      buttonStyles={[styles.button, hasEdge && styles.edge]}
      textStyles={styles.label}
      buttonTestID={`${screenName}-${icon}`}
    />
  );
  return (
    <SimpleTemplate
      headerTitle={appStrings.TRANSACTION_DETAILS}
      screenName={screenName}
      showCartButton={false}
      onPressBack={onPressBack}
    >
      <LoadedView loaded={loaded} failedText={texts.DETAILS_NOT_LOADED} style={styles.waiting}>
        {() =>
          summary ? (
            <ScrollView contentContainerStyle={styles.content}>
              <View style={styles.summary}>
                <ZTImage source={{ uri: summary.image }} customStyles={styles.logo} resizeMode="contain" />
                <View style={styles.words}>
                  <Text style={styles.product}>{product_offering}</Text>
                  <Text style={styles.amount}>{`${currencySign} ${summary.amount_paid ?? ''}`}</Text>
                </View>
                <StatusPill status={status} />
              </View>
              {details.slice(1, -1).map((tile, index) => (
                <Tile key={tile.name || index} tile={tile} />
              ))}
              {hasReceipt && button(receipt?.key ?? '', iconNames.LIST_CHECK, handleViewReceipt, true)}
              {isReportIssueButtonPresent(details) &&
                button(report?.key ?? '', iconNames.MESSAGES_QUESTION, handleReportAnIssue, !hasReceipt)}
            </ScrollView>
          ) : (
            <ZTEmptyList
              message={texts.SALE_NOT_FOUND}
              displayButton
              buttonLabel={appStrings.GO_BACK_SMALL}
              onButtonPress={onPressBack}
            />
          )
        }
      </LoadedView>
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </SimpleTemplate>
  );
};

export default DUriduTransactionDetail;

const useStyles = createStyles((theme) => ({
  waiting: { padding: 14 },
  content: { gap: 12, padding: 14 },
  summary: cardRow(theme),
  logo: { width: 44, height: 44, borderRadius: 8, backgroundColor: theme.colorBGTextHigh },
  words: { flex: 1 },
  product: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  amount: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  button: { ...Containers.rowCenterCenter, gap: 8, minHeight: 52, borderRadius: 10 },
  edge: { borderWidth: 2, borderColor: theme.primaryBase },
  label: { ...Typography.boldText, fontSize: 16, lineHeight: 24, color: theme.textPrimary },
}));

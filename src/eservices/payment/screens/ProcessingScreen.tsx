import { useEffect, useState } from 'react';
import { paymentTexts } from '@/checkout/paymentTexts';
import { askPurchaseTerms } from '@/checkout/requests/purchaseTerms';
import { serviceTotal } from '@/checkout/rules/serviceSummary';
import { currentPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { PaymentInProgress } from '@/contract/records/payment';
import { eServiceTypes } from '@/contract/settings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { EServStatusModal } from '@/eservices/payment/components/EServStatusModal';
import { reopenPaymentPage } from '@/eservices/payment/components/endings';
import { ProcessingSteps } from '@/eservices/payment/components/ProcessingSteps';
import { ReceiptLoading } from '@/eservices/payment/components/ReceiptLoading';
import { useServicePayment } from '@/eservices/payment/components/useServicePayment';
import type { ServicePayments } from '@/eservices/payment/requests/servicePayments';
import { services } from '@/eservices/payment/requests/services';
import { remittanceResult } from '@/eservices/payment/rules/remittanceResult';
import { removePictures } from '@/eservices/remittance/requests/pictures';
import { customerOf } from '@/eservices/rules/paidService';
import { getPopUpParameters, getProcessingMessages, getScreenName } from '@/eservices/rules/processing';
import { recordFault } from '@/services/requests/requestFailure';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useViewPopup } from '@/ui/modals/useViewPopup';
import { Toast } from '@/ui/overlays/Toast';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

type Props = ScreenProps<'ProcessingScreen'>;

/** The time between the end of a payment and the dialog with its result, in milliseconds. */
const pauseBeforeWindow = 2500;

/** Leaves the remittance and deletes its pictures. */
const leave = () => {
  removePictures();
  navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
};

interface PaymentProps {
  params: Props['route']['params'];
  service: ServicePayments;
  purchase: PaymentInProgress;
}

const Payment = ({ params, service, purchase }: PaymentProps) => {
  const { eServiceType = '', terms, tryAgainRequestObject, processingFee, fromQuickLoad, ttiTimeStart } = params;
  const { name, provider, requestObject = {} } = purchase;
  const [ended, setEnded] = useState<ServiceOutcome>();
  const [isTold, setTold] = useState(false);
  const isToldHere = eServiceType === eServiceTypes.DB_FINANCE;
  const pay = useServicePayment({
    eServiceType,
    service,
    isSecondTry: tryAgainRequestObject !== undefined,
    purchase,
    processingFee,
    fromQuickLoad,
    ttiTimeStart,
    onResult: isToldHere
      ? ({ statusInfo = {} }) => {
          // If the dialog says that the end isn't known, it closes, and opens again with the end.
          setTold(false);
          setEnded(remittanceResult(statusInfo, purchase));
        }
      : undefined,
  });
  const payAgain = async () => {
    const asked = await askPurchaseTerms().catch(recordFault);
    if (asked && serviceTotal(currentPurchase()) === serviceTotal(purchase)) {
      return pay(asked, tryAgainRequestObject ?? requestObject);
    }
    if (asked) Toast({ message: paymentTexts.SUM_HAS_CHANGED, isShort: false });
    reopenPaymentPage();
  };
  useEffect(() => void (terms ? pay(terms, requestObject) : payAgain()), []);
  useEffect(() => {
    if (!ended) return;
    const timer = setTimeout(() => setTold(true), pauseBeforeWindow);
    return () => clearTimeout(timer);
  }, [ended]);
  const screenName = getScreenName(eServiceType) ?? '';
  useViewPopup(ended !== undefined, () => ({
    popup_name: getPopUpParameters(eServiceType, { status: ended?.status }) ?? '',
    current_screen_name: screenName,
  }));
  // The owner can't go back while a payment is being sent.
  useBackHandler({ onPressBack: () => {} });

  const { messages = getProcessingMessages(eServiceType, provider, name, customerOf(purchase)) } = params;
  return (
    <OrderTemplate showHeader={false} screenName={screenName}>
      <ProcessingSteps messages={messages} isDone={ended !== undefined} />
      {isTold && (
        <EServStatusModal
          eServiceType={eServiceType}
          statusInfo={ended}
          selectedLoadData={purchase}
          onPrimaryClicked={leave}
          onChangeClicked={() => navigate('RemittanceConfirmDetailsScreen')}
        />
      )}
    </OrderTemplate>
  );
};

/** Sends the payment of the purchase in progress. */
const PurchaseInProgress = ({ route: { params }, navigation }: Props) => {
  const [purchase] = useState(usePaymentDetailsSelector().selectedMerchantData);
  const service = services[params.eServiceType ?? ''];
  // If the browser has reloaded the page, the app no longer knows the purchase, so it opens the home screen. If the
  // payment was sent, the app shows its result at the next start.
  const isLost = !service || !purchase.requestObject;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
  return isLost ? null : <Payment params={params} service={service} purchase={purchase} />;
};

/** Shows what is being done while a payment is sent or a receipt is loaded. */
const ProcessingScreen = (props: Props) =>
  props.route.params.receipt ? <ReceiptLoading {...props} /> : <PurchaseInProgress {...props} />;

export default ProcessingScreen;

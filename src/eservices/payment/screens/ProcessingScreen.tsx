import { useEffect, useState } from 'react';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { ScreenProps } from '@/core/feature';
import { ProcessingSteps } from '@/eservices/payment/components/ProcessingSteps';
import { useServicePayment } from '@/eservices/payment/components/useServicePayment';
import type { ServicePayments } from '@/eservices/requests/payments/servicePayments';
import { services } from '@/eservices/requests/payments/services';
import { customerOf } from '@/eservices/rules/paidService';
import { getProcessingMessages, getScreenName } from '@/eservices/rules/processing';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

type Props = ScreenProps<'ProcessingScreen'>;

const Payment = ({ route: { params }, service }: Props & { service: ServicePayments }) => {
  const { eServiceType = '', tryAgainRequestObject } = params;
  const { selectedMerchantData } = usePaymentDetailsSelector();
  // The purchase that is paid here, whatever becomes of the record meanwhile.
  const [purchase] = useState(selectedMerchantData);
  const { name, provider, requestObject } = purchase;
  const pay = useServicePayment(service, eServiceType);
  useEffect(() => pay(purchase, tryAgainRequestObject ?? requestObject ?? {}), []);
  // A payment that is out can't be left.
  useBackHandler({ onPressBack: () => {} });

  const { messages = getProcessingMessages(eServiceType, provider, name, customerOf(purchase)) } = params;
  return (
    <OrderTemplate showHeader={false} screenName={getScreenName(eServiceType) ?? ''}>
      <ProcessingSteps messages={messages} />
    </OrderTemplate>
  );
};

/** Sends the payment of a service, and tells what is being done until its end. */
const ProcessingScreen = (props: Props) => {
  const { navigation, route } = props;
  const { requestObject } = usePaymentDetailsSelector().selectedMerchantData;
  const service = services[route.params.eServiceType ?? ''];
  // After a reload the purchase is forgotten. If it was sent, its end is told at the start.
  const [isLost] = useState(!service || !requestObject);
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
  return isLost || !service ? null : <Payment {...props} service={service} />;
};

export default ProcessingScreen;

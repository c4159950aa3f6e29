import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useGetOutboundPaymentMethods, useGetPaymentMethods } from '@/checkout/requests/paymentMethods';
import { ledraFigures } from '@/checkout/rules/payment/ledraFigures';
import { offeredPayments } from '@/checkout/rules/payment/offeredPayments';
import { getPaymentOptions } from '@/checkout/rules/payment/paymentOptions';
import { isEservPayment, isMerchantsPayment, isQRPayment } from '@/checkout/rules/payment/paymentTests';
import { getAvailablePaymentOptionTypes } from '@/checkout/rules/payment/selectedPayment';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { PaymentInProgress } from '@/contract/records/payment';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { useShared } from '@/core/state/sharedContext';
import { creditOffer } from '@/credit/rules/creditOffer';
import { checkIsLedraAvailable } from '@/credit/rules/creditStanding';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { entryOf } from '@/eservices/rules/eServiceMerchantData';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';

/** The ways to pay for a purchase. The amount doesn't include fees. */
export const usePaymentOptions = (purchase: PaymentInProgress, totalAmount: number) => {
  const { serviceType, merchantId = '', selectedMerchant, billingStatus, amountInfo } = purchase;
  const isOrder = isMerchantsPayment(serviceType);
  const isQR = isQRPayment(serviceType);
  const ofOrder = useGetPaymentMethods(isOrder && { merchantID: merchantId, amount: totalAmount });
  const ofSupplier = useGetOutboundPaymentMethods(
    isQR && { entity_id: selectedMerchant?.id, qr_type: selectedMerchant?.qr_type, amount: totalAmount },
  );
  const { status, data: profileProviders, reload } = isOrder ? ofOrder : ofSupplier;

  const { paymentOptionsVouchers, outboundPaymentOptionsVouchers } = useSelector(vouchersSlice.selectors.all);
  const promos = isOrder ? paymentOptionsVouchers : outboundPaymentOptionsVouchers;
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const ofMerchant = useShared(DataContext, ({ merchants }) => getMerchant(merchantId, merchants));
  // The key says which store credit can pay for this purchase. For an e-service, the key depends on the service, not on
  // the provider. For an order or a QR payment, it depends on the supplier.
  const creditServiceKey = isEservPayment(serviceType)
    ? entryOf(purchase.eService).CREDIT_SERVICE_KEY
    : (isOrder ? ofMerchant : selectedMerchant)?.credit_service_key;
  const offer = useMemo(
    () => (billingStatus ? creditOffer({ creditServices, creditServiceKey, amount: totalAmount }) : undefined),
    [billingStatus, creditServices, creditServiceKey, totalAmount],
  );
  const isCreditRefused = isOrder && !creditServiceKey && checkIsLedraAvailable({ creditServices }).isLedraEnabled;
  const points = useLoadedCoins();
  const minimumAmount = amountInfo?.tokaraMinimumAmount;

  const options = useMemo(
    () =>
      getPaymentOptions({
        serviceType,
        totalAmount,
        profileProviders,
        paymentOptionsVouchers: promos,
        tokara: { points, minimumAmount, isEnabled: isFlagEnabled(featureFlagKeys.IS_TOKARA_ENABLED) },
        ledra: ledraFigures(offer, totalAmount, !isOrder),
        isCreditRefused,
        availablePaymentOptionTypes: getAvailablePaymentOptionTypes({
          options: offeredPayments,
          serviceType,
          billingStatus,
        }),
      }),
    [
      serviceType,
      totalAmount,
      profileProviders,
      promos,
      points,
      minimumAmount,
      billingStatus,
      offer,
      isOrder,
      isCreditRefused,
    ],
  );
  // Only orders and QR payments need data from the payment service. Other purchases have nothing to load.
  return { options, offer, status: isOrder || isQR ? status : 'loaded', reload };
};

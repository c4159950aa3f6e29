import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useEffectEvent } from 'use-effect-event';
import { view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { getCurrentTime } from '@/analytics/timing';
import { getCashLoanMerchantData } from '@/checkout/rules/cashLoan';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { CreditService } from '@/contract/records/credit';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { useCashLoan } from '@/credit/requests/useCashLoan';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { accountScreenOptionsSlice } from '@/profile/state/accountScreenOptionsSlice';
import { getCashLoanOffer, getLoanPayment } from '@/suppliers/rules/cashLoanOffer';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { hadCashLoan } from './openCashLoan';

interface CashLoanStart {
  screenName: string;
  /** True if the owner opened the screen to get cash. The sheet for the loan then opens by itself, but only once. */
  isWanted: boolean;
  /** True if the owner has just read how a cash loan works. */
  isTaught: boolean;
}

/** Lets the owner pay a supplier with a cash loan. The highest amount depends on the store's credit. */
export const useCashLoanFlow = ({ screenName, isWanted, isTaught }: CashLoanStart) => {
  const { configuration, expectedBillingDates, getCashLoanConfiguration } = useCashLoan();
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const hasUnpaidBills = !isEmpty(useSelector(accountScreenOptionsSlice.selectors.unpaid_credit_info_balance));
  const offer = useMemo(
    () =>
      getCashLoanOffer({
        configuration,
        creditServices,
        expectedBillingDates,
        hasUnpaidBills,
        details: getStoreCreditDetails(),
      }),
    [configuration, creditServices, expectedBillingDates, hasUnpaidBills],
  );
  const load = useEffectEvent(getCashLoanConfiguration);
  useEffect(() => load(), []);

  const sheet = useRef<BottomSheet>(null);
  const [isLocked, setLocked] = useState(false);
  const [chosen, setChosen] = useState<Partial<CreditService>>();
  // `chosen` may have no billing date, because the dates load later. So take the same option from the current offer.
  const selectedCreditOption =
    offer.options.find(({ credit_service_option_id: id }) => id === chosen?.credit_service_option_id) ??
    offer.options.find(({ is_default }) => is_default) ??
    offer.options[0];

  const askForSupplier = () => (hasUnpaidBills ? setLocked(true) : showBottomSheetByRef(sheet));

  const handleCashLoanFlow = (option = selectedCreditOption) => {
    setChosen(option);
    if (hadCashLoan()) {
      askForSupplier();
      const { previousScreen: previous_screen_name } = screenHistory();
      view_popup({
        parameters: { popup_name: popUpNames.RIMBO_SUPPLIER, previous_screen_name, current_screen_name: screenName },
      });
    } else if (isTaught) askForSupplier();
    else {
      navigate('ScanToPayStack', {
        screen: 'CashLoanEducation',
        params: { ttiTimeStart: getCurrentTime(), onContinue: askForSupplier },
      });
    }
  };

  const wasOpened = useRef(false);
  const isDue = isWanted && offer.status;
  const openOnce = useEffectEvent(() => {
    if (wasOpened.current) return;
    wasOpened.current = true;
    askForSupplier();
  });
  useEffect(() => {
    if (isDue) openOnce();
  }, [isDue]);

  const handleNavigation = (supplierName: string) => {
    closeBottomSheetByRef(sheet);
    dispatch(
      startPurchase(
        getCashLoanMerchantData({
          cashLoanInfo: configuration,
          requiredLedraOption: { minMetCreditServiceOptions: offer.options },
          dailyLimitInfo: offer.dailyLimitInfo,
          provider: configuration.providers?.find(
            ({ is_enabled, is_enabled_for_config }) => is_enabled && is_enabled_for_config,
          ),
          selectedCreditOption,
          selectedPayment: getLoanPayment(configuration),
          supplierName,
          isBlocked: offer.isBlocked || isEmpty(offer.limit) || isEmpty(offer.options),
          cashLoanLimit: offer.limit,
        }),
      ),
    );
    navigate('PaymentDetailsStack', { screen: 'OrderSelectedPayment' });
  };

  return {
    configuration,
    offer,
    hasUnpaidBills,
    sheet,
    selectedCreditOption,
    isLocked,
    handleCashLoanFlow,
    handleNavigation,
    choose: setChosen,
    closeLocked: () => setLocked(false),
  };
};

import type { RefObject } from 'react';
import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { ConfirmDetails } from './ConfirmDetails';

interface ConfirmTopUpPaymentProps {
  sheetRef: RefObject<BottomSheet | null>;
  amount: string | number;
  paymentMethod: string;
  handleConfirmTopUp: () => void;
  handlePopUpClose?: () => void;
  testIdPrefix?: string;
}

/** Asks the owner to confirm a top-up without a fee. */
export const ConfirmTopUpPayment = ({
  sheetRef,
  amount,
  paymentMethod = '',
  handleConfirmTopUp,
  handlePopUpClose = () => {},
  testIdPrefix,
}: ConfirmTopUpPaymentProps) => (
  <ConfirmDetails
    sheetRef={sheetRef}
    handleConfirmTopUp={handleConfirmTopUp}
    handlePopUpClose={handlePopUpClose}
    testIdPrefix={testIdPrefix}
    paymentInfo={{
      [appStrings.PAYMENT_METHOD_CAPITAL]: paymentMethod,
      [texts.TOP_UP_AMOUNT]: `${currencySign} ${amount}`,
      [appStrings.TOTAL]: `${currencySign} ${amount}`,
    }}
  />
);

import { useEffect, useRef, useState } from 'react';
import { envConfig } from '@/core/settings/envConfig';
import { UserContext } from '@/profile/state/userContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { DisplayCoins } from '@/wallet/components/DisplayCoins';
import { WalletCard } from '@/wallet/components/WalletCard';
import { WalletDetails } from '@/wallet/components/WalletDetails';
import { WalletTopUpBanner } from '@/wallet/components/WalletTopUpBanner';
import { ConfirmTopUpPayment } from '@/wallet/topUp/components/ConfirmTopUpPayment';
import { TokaraTopUpModal } from '@/wallet/topUp/components/TokaraTopUpModal';
import { Sample } from './Sample';

export const Wallet = () => {
  const sheet = useRef<BottomSheet>(null);
  const [shown, setShown] = useState<'requested' | 'failed'>();
  const close = () => setShown(undefined);
  useEffect(() => {
    const earlier = UserContext.get();
    UserContext.update({ profileDetails: { points: 48.5 }, fetchingProfile: false });
    return () => UserContext.update(earlier);
  }, []);
  return (
    <>
      <Sample name="WalletDetails">
        <WalletDetails />
        <WalletDetails isNewHomeScreen />
      </Sample>
      <Sample name="WalletCard">
        <WalletCard />
      </Sample>
      <Sample name="DisplayCoins">
        <DisplayCoins mode={envConfig.TOKARA_PAYMENT_OPTION} availablePoints={1234.567} />
        <DisplayCoins mode={envConfig.LEDRA_PAYMENT_OPTION} availablePoints={1234.5} />
      </Sample>
      <Sample name="WalletTopUpBanner">
        <WalletTopUpBanner show />
        <WalletTopUpBanner show step={2} disabled label="Para sa load, bills at bayad sa supplier" />
      </Sample>
      <Sample name="ConfirmTopUpPayment">
        <LargeButton label="₱2,000 by GCash" onPress={() => sheet.current?.show()} />
        <ConfirmTopUpPayment
          sheetRef={sheet}
          amount="2,000"
          paymentMethod="GCash"
          handleConfirmTopUp={() => sheet.current?.close()}
          handlePopUpClose={() => sheet.current?.close()}
        />
      </Sample>
      <Sample name="TokaraTopUpModal">
        <LargeButton label="Requested" onPress={() => setShown('requested')} />
        <LargeButton isPlain label="Failed" onPress={() => setShown('failed')} />
        {shown ? (
          <TokaraTopUpModal
            isSuccess={shown === 'requested'}
            goToPaymentInstructions={close}
            onRequestTopUp={close}
            goToTokaraHome={close}
          />
        ) : null}
      </Sample>
    </>
  );
};

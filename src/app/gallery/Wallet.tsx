import { useEffect } from 'react';
import { UserContext } from '@/account/state/userContext';
import { WalletCard } from '@/wallet/components/WalletCard';
import { WalletDetails } from '@/wallet/components/WalletDetails';
import { WalletTopUpBanner } from '@/wallet/components/WalletTopUpBanner';
import { Sample } from './Sample';

export const Wallet = () => {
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
      <Sample name="WalletTopUpBanner">
        <WalletTopUpBanner show />
        <WalletTopUpBanner show step={2} disabled label="Para sa load, bills at bayad sa supplier" />
      </Sample>
    </>
  );
};

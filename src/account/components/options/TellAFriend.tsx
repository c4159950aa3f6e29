import { start_referral_process } from '@/analytics/events/engagement';
import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { usePending } from '@/core/usePending';
import { buildDynamicReferralLink } from '@/rewards/referral/requests/buildDynamicReferralLink';
import { texts } from '@/rewards/referral/texts';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { AccountOption, type AccountOptionProps } from './AccountOption';

/** Creates a link that invites other store owners, and opens the screen where the owner can send the link. */
export const TellAFriend = (option: AccountOptionProps) => {
  const { pending, waitFor, leave } = usePending();
  const open = async (isAwaited: () => boolean) => {
    setTTIStartTime({ key: storageKeys.TTI_START_REFERRAL_TERMS });
    start_referral_process();
    const referralLink = await buildDynamicReferralLink(String(keyValueStore.get(storageKeys.REFERRAL_CODE)));
    if (!isAwaited()) return;
    if (!referralLink) return Toast({ message: texts.LINK_NOT_MADE });
    const isAccepted = keyValueStore.getBoolean(storageKeys.IS_DONE_STORE_REFERRAL_TNC);
    navigate('StoreReferralStack', {
      screen: isAccepted ? 'TellAFriendShareLinkScreen' : 'TellAFriendTermsScreen',
      params: { referralLink },
    });
  };
  return (
    <>
      <AccountOption {...option} handlePress={() => waitFor(texts.LOADING_REFERRAL_ZTDIALOG, open)} />
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </>
  );
};

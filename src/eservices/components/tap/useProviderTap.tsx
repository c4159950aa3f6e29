import { useState } from 'react';
import { useClickFMCGSuggestedSearch } from '@/analytics/events/browsing';
import type { EServiceProvider, LoadProvider } from '@/contract/records/eServiceProvider';
import { eservUseCase } from '@/core/eServices/eServiceEnums';
import { type ModalStatus, nothingToTell } from '@/core/eServices/serviceStatus';
import { isTelco } from '@/core/eServices/serviceTests';
import { usePending } from '@/core/usePending';
import { toNumber } from '@/core/values/numbers';
import { CompleteProfileModal } from '@/eservices/components/CompleteProfileModal';
import { EServiceMerchantStatusModal } from '@/eservices/components/EServiceMerchantStatusModal';
import { refreshLoadProvider } from '@/eservices/requests/refreshLoadProvider';
import { completeStoreProfileSource } from '@/profile/rules/storeProfileUpgradeHelpers';
import { useCaller } from '@/services/requests/useCaller';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { type ProviderTap, providerTapHandlers } from './providerTapHandlers';
import { useServiceUpgrade } from './useServiceUpgrade';

type Tap = Omit<ProviderTap, 'setModalActiveStatus' | 'setShowProfileModal'>;

interface Place extends Pick<Tap, 'eServiceType' | 'category' | 'screenName' | 'useCaseParams' | 'fromQuickLoad'> {
  /**
   * The text of a loader that shows while the app checks if a network is still down. Without a text, there is no
   * loader.
   */
  waitText?: string;
}

/**
 * Handles taps on providers. A tap opens the sale or shows why the store can't sell. The screen has to draw `notices`.
 */
export const useProviderTap = ({ waitText, ...place }: Place) => {
  const { eServiceType, category, screenName, useCaseParams } = place;
  const [modalStatus, setModalStatus] = useState(nothingToTell);
  const [showProfileModal, setShowProfileModal] = useState(false);
  const { loading, leave: leaveUpgrade, openUpgradeForm } = useServiceUpgrade(setShowProfileModal);
  const { pending, waitFor, leave } = usePending();
  const { runClickFmcgSuggestedSearch } = useClickFMCGSuggestedSearch();
  const setModalActiveStatus = (part: Partial<ModalStatus>) => setModalStatus((before) => ({ ...before, ...part }));

  const tap = async (provider: EServiceProvider, others?: Partial<Tap>) => {
    const goOn = (item: EServiceProvider) =>
      providerTapHandlers.handleOnMerchantClick({
        item,
        ...place,
        ...others,
        setModalActiveStatus,
        setShowProfileModal,
        runClickFmcgSuggestedSearch,
      });
    const { status } = provider as LoadProvider;
    if (!isTelco(eServiceType) || toNumber(status)) return goOn(provider);
    await waitFor(provider.name, async (isAwaited) => {
      const item = await refreshLoadProvider(provider as LoadProvider);
      if (isAwaited()) goOn(item);
    });
  };
  // `press` is the same function each time the screen is drawn. With a new function, all rows of a long list would be
  // drawn again.
  const caller = useCaller({ tap });
  const [press] = useState(
    () =>
      (...tapped: Parameters<typeof tap>) =>
        caller.callbacks.tap(...tapped),
  );
  const notices = (
    <>
      <EServiceMerchantStatusModal
        eServiceType={eServiceType}
        screenName={screenName}
        modalStatus={modalStatus}
        setModalActiveStatus={setModalActiveStatus}
        serviceCategory={category}
        useCase={useCaseParams}
        checkOrders
      />
      <CompleteProfileModal
        showProfileModal={showProfileModal}
        setShowProfileModal={setShowProfileModal}
        category={eservUseCase[isTelco(eServiceType) ? (category ?? '') : eServiceType]}
        source={completeStoreProfileSource.ESERVICE}
        onPressPrimary={openUpgradeForm}
      />
      <LoadingModal
        show={loading || Boolean(waitText && pending)}
        message={pending && waitText}
        onCloseModal={pending ? leave : leaveUpgrade}
      />
    </>
  );
  return { tap: press, notices };
};

import { type ComponentType, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { useShowMPINSetupReminder } from '@/auth/mpin/requests/mpinSetupReminder';
import { signedInContainer } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';

/** Invites an owner without a 4-digit password to create one, when the server says that it is time. */
export const RemindMPINSetupBottomSheet = () => {
  // Each move may open or close the list with which a new store begins.
  useSelector(screensHistorySlice.selectors.currentScreen);
  const open = signedInContainer()?.getRootState()?.routes ?? [];
  const isGreeted = open.some(({ name }) => name === 'UpgradeProfile');
  const [Invitation, setInvitation] = useState<ComponentType<{ isHeldBack: boolean }>>();
  const { callShowMPINSetupReminder } = useShowMPINSetupReminder({
    onCompleted: async (isDue) => {
      if (!isDue) return;
      const { MpinSetupInvitation } = await import('./MpinSetupInvitation');
      setInvitation(() => MpinSetupInvitation);
    },
  });
  useEffect(() => {
    if (envConfig.VIEW_VERIFICATION_METHODS) callShowMPINSetupReminder();
  }, []);
  // One thing at a time: what a new store is greeted with comes first.
  return Invitation && <Invitation isHeldBack={isGreeted} />;
};

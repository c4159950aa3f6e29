import { type ComponentType, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { useShowMPINSetupReminder } from '@/auth/mpin/requests/mpinSetupReminder';
import { signedInContainer } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';

/** Invites an owner without a 4-digit password to create one, if the server asks for this reminder. */
export const RemindMPINSetupBottomSheet = () => {
  // Render again when the current screen changes, because `UpgradeProfile` may have opened or closed.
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
  // Hide the invitation until the owner has left the screen `UpgradeProfile`.
  return Invitation && <Invitation isHeldBack={isGreeted} />;
};

import { type ComponentType, useEffect, useState } from 'react';
import { useShowMPINSetupReminder } from '@/auth/mpin/requests/mpinSetupReminder';
import { useStoredValue } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { toBoolean } from '@/core/values/typeTests';

/** Invites an owner without a 4-digit password to create one, when the server says that it is time. */
export const RemindMPINSetupBottomSheet = () => {
  const isNewStore = toBoolean(useStoredValue(envConfig.IS_NEW_SELF_SIGNUP));
  const [Invitation, setInvitation] = useState<ComponentType>();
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
  return Invitation && !isNewStore ? <Invitation /> : null;
};

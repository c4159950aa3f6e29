import { type ComponentType, useEffect } from 'react';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { ScreenProps } from '@/core/feature';
import type { ScreenName } from '@/core/routes';
import { useIsScreenFocused } from '@/core/screenFocus';
import type { Remittance } from '@/eservices/remittance/rules/groups';

export type RemittanceScreenProps<N extends ScreenName> = ScreenProps<N> & { remittance: Remittance };

/** A screen of a remittance whose partner is chosen. After a reload, or a purchase of another kind, it is forgotten. */
export const remittanceScreen =
  <N extends ScreenName>(Screen: ComponentType<RemittanceScreenProps<N>>) =>
  (props: ScreenProps<N>) => {
    const { partner, flow, ...entered } = usePaymentDetailsSelector().selectedMerchantData.selectedMerchant ?? {};
    const isInFront = useIsScreenFocused();
    const isLost = !partner || !flow;
    useEffect(() => {
      // What has taken its place may lie over this screen.
      if (isLost && isInFront) props.navigation.navigate('App');
    }, [isLost, isInFront, props.navigation]);
    return isLost ? null : <Screen {...props} remittance={{ ...entered, partner, flow }} />;
  };

import { type ComponentType, useEffect } from 'react';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { ScreenProps } from '@/core/feature';
import type { ScreenName } from '@/core/routes';
import type { Remittance } from '@/eservices/remittance/rules/groups';

export type RemittanceScreenProps<N extends ScreenName> = ScreenProps<N> & { remittance: Remittance };

/**
 * Wraps a screen that needs a remittance with a chosen partner. If there is no partner, the home of the app opens
 * instead. This happens if the owner reloads the page in a browser.
 */
export const remittanceScreen =
  <N extends ScreenName>(Screen: ComponentType<RemittanceScreenProps<N>>) =>
  (props: ScreenProps<N>) => {
    const { partner, flow, ...entered } = usePaymentDetailsSelector().selectedMerchantData.selectedMerchant ?? {};
    const isLost = !partner || !flow;
    useEffect(() => {
      if (isLost) props.navigation.navigate('App');
    }, [isLost, props.navigation]);
    return isLost ? null : <Screen {...props} remittance={{ ...entered, partner, flow }} />;
  };

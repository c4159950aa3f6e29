import { type ReactNode, useMemo } from 'react';
import { callTTIEvent, useViewComponentTTI } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { useScreenReturn } from '@/core/screenFocus';
import { HeaderWithSubHeading } from '@/eservices/components/HeaderWithSubHeading';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { WalletDetails } from '@/wallet/components/WalletDetails';

const { USE_CASE, LEANPLUM_ESERVICE_NAME: service } = ESERVICE_MERCHANT_DATA.finance;
const use_case = USE_CASE.DEFAULT;

/** The bar with the balance shows the credit for services, but not the credit for stock. */
const ledraButtonData = { screen: screenNames.ConfirmNetworkActivity, displayVudarurLimit: false };

interface RemittanceFrameProps {
  heading: string;
  subHeading: string;
  screenName: string;
  /** The storage key under which the previous screen saved the time when it opened this screen. */
  startKey?: string;
  componentName?: string;
  provider?: string;
  flow?: string;
  /** False on screens where the balance doesn't matter. */
  hasWallet?: boolean;
  testID: string;
  children: ReactNode;
}

/** The frame of all remittance screens, with a title, a subtitle and the store's balance. */
export const RemittanceFrame = ({
  heading,
  subHeading,
  screenName,
  startKey,
  componentName,
  provider,
  flow,
  hasWallet = true,
  testID,
  children,
}: RemittanceFrameProps) => {
  useViewComponentTTI({
    predicate: startKey !== undefined,
    isDoneTTI: useMemo(() => ({ current: false }), []),
    startTimeToInteractionKey: startKey,
    screenName,
    componentName,
    service,
    provider,
    flow,
  });
  // Report how long it takes to come back from a form.
  useScreenReturn(() =>
    callTTIEvent({
      current_screen_name: screenName,
      service,
      provider,
      flow,
      shouldRemoveTTIKey: true,
      startTimeToInteractionKey: storageKeys.TTI_START_REMITTANCE_FORM_GO_BACK,
    }),
  );
  return (
    <OrderTemplate showHeader={false} screenName={screenName} otherViewScreenParams={{ use_case }}>
      <HeaderWithSubHeading
        heading={heading}
        subHeading={subHeading}
        screenName={screenName}
        testID={testID}
        otherBackClickParams={{ use_case }}
      />
      {hasWallet && <WalletDetails screenName={screenName} ledraButtonData={ledraButtonData} walletId={testID} />}
      {children}
    </OrderTemplate>
  );
};

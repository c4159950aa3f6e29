import type { ComponentType } from 'react';
import { accountTexts as texts } from '@/account/accountTexts';
import { UPDATE_NUDGE_TYPES, UpdateNudge } from '@/account/components/UpdateNudge';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { PillContentCard } from '@/catalog/components/pieces/PillContentCard';
import { SEVEN_AM_CONTENT_CARD_LOCATIONS } from '@/contract/catalog';
import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { sections } from '@/contract/names/analyticsNames';
import { featureFlagKeys as flags } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import type { LoyaltyStatus } from '@/contract/records/loyalty';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { openInApp } from '@/platform/links/openLink';
import { navigateToValuroHome } from '@/rewards/requests/getStoreSkus';
import { openCashManager } from '@/storetools/components/openCashManager';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';
import { navigateToQRPH } from '@/wallet/links';
import type { AccountOptionProps } from './AccountOption';
import { InsurancePill } from './InsurancePill';
import * as openers from './openers';
import { ReOrderMyTopItems } from './ReOrderMyTopItems';
import { ReportIssue } from './ReportIssue';
import { RequestForAccountDeletion } from './RequestForAccountDeletion';
import { TellAFriend } from './TellAFriend';
import { VerifyAccount } from './VerifyAccount';

export interface AccountOptionEntry extends Omit<AccountOptionProps, 'textTitle'> {
  /** Must be different for each option, because the list uses it as the row's key. */
  label: string;
  /** The feature flag that the option needs. */
  flag?: string;
  isShown?: () => boolean;
  /** Draws the row in place of `AccountOption`. */
  Row?: ComponentType<AccountOptionProps>;
}

const fromScreen = screenNames.AccountActivity;
const loyaltyStatus = () => keyValueStore.getJSONObject<LoyaltyStatus>(storageKeys.LOYALTY_STATUS);
/** Nuro, the edition without wallets, has no web page for reporting a problem. */
const hasReports = () => !isNuro();

/** The options of the account tab, grouped under their headings. */
export const accountOptions: readonly { label: string; section: string; options: readonly AccountOptionEntry[] }[] = [
  {
    label: texts.AN_EMPLOYEE_IS_AT_MY_STORE,
    section: sections.VERIFY_EMPLOYEE_IN_STORE,
    options: [
      {
        label: texts.CONFIRM_ZENTARO_EMPLOYEE,
        handlePress: () =>
          navigate('VerifyAgentStack', {
            screen: 'VerifyAgentZentaroPersonnel',
            params: { startTime: getCurrentTime() },
          }),
      },
    ],
  },
  {
    label: texts.I_WANT_TO_SEE_MY_TRANSACTIONS,
    section: sections.VIEW_TRANSACTIONS,
    options: [
      { label: texts.VIEW_ORDER_TRANSACTIONS, flag: flags.VUDARUR_ORDERING_FLOW, handlePress: openers.openOrders },
      { label: appStrings.TOKARA, flag: flags.IS_TOKARA_ENABLED, handlePress: openers.openCoinActivities },
      { label: appStrings.LEDRA, flag: flags.IS_LEDRA_ENABLED, handlePress: openers.openLedraActivities },
      { label: texts.VIEW_KALYO_TRANSACTIONS, flag: flags.ESERVICES, handlePress: openers.openServicePayments },
      { label: texts.VIEW_ALL_HISTORY, handlePress: () => navigate('ActivitiesDashboard', { isGoBack: true }) },
    ],
  },
  {
    label: texts.I_NEED_HELP_WITH_A_TRANSACTION,
    section: sections.TRANSACTION_HISTORY,
    options: [
      {
        label: texts.CANCEL_MY_ORDER,
        subTitle: texts.FOR_PENDING_ORDERS_ONLY,
        flag: flags.VUDARUR_ORDERING_FLOW,
        handlePress: openers.openPlacedOrders,
      },
      {
        label: texts.REPORT_ISSUE_WITH_MY_ORDER,
        subTitle: texts.SELECT_AN_ORDER_THEN_REPORT,
        flag: flags.VUDARUR_ORDERING_FLOW,
        handlePress: openers.openOrders,
      },
      {
        label: texts.REPORT_ISSUE_WITH_MY_WALLET,
        subTitle: texts.SELECT_A_TRANSACTION_THEN_REPORT,
        handlePress: openers.openCoinHistory,
      },
      {
        label: texts.REPORT_ISSUE_WITH_MY_LEDRA,
        subTitle: texts.SELECT_A_BILL_THEN_REPORT,
        flag: flags.IS_LEDRA_ENABLED,
        handlePress: () => navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params: openers.arrival() }),
      },
      { label: texts.REPORT_ISSUE_WITH_KALYO, flag: flags.ESERVICES, isShown: hasReports, Row: ReportIssue },
      { label: texts.REPORT_INAPPROPRIATE_BEHAVIOR, isShown: hasReports, Row: ReportIssue },
      { label: texts.REPORT_OTHER_ISSUE, isShown: hasReports, Row: ReportIssue },
    ],
  },
  {
    label: texts.I_WANT_TO_GROW_MY_STORE,
    section: sections.GROW_MY_STORE,
    options: [
      {
        label: texts.UPGRADE_ACCOUNT,
        flag: flags.KYC,
        isShown: () => !envConfig.IS_TIERS_DISABLED,
        Row: VerifyAccount,
      },
      {
        label: texts.MY_LOYALTY_STATUS,
        isShown: () => !isEmpty(loyaltyStatus()),
        handlePress: () =>
          navigate('MyLoyaltyStatus', { loyaltyStatus: loyaltyStatus(), ttiTimeStart: getCurrentTime() }),
      },
      { label: texts.RE_ORDER_MY_TOP_ITEMS, flag: flags.VUDARUR_ORDERING_FLOW, Row: ReOrderMyTopItems },
      {
        label: texts.GET_THE_MOST_OUT_OF_LEDRA,
        flag: flags.IS_LEDRA_ENABLED,
        handlePress: () =>
          navigate('LedraStack', {
            screen: 'LedraOnboarding',
            params: { ledraOnBoardingSource: LEDRA_ONBOARDING_SOURCES.WALLET_BAR, showCTAButton: false },
          }),
      },
      {
        label: texts.SEE_KALYO_DEALS,
        flag: flags.ESERVICES,
        handlePress: () => navigate('Services', { screen: 'EServicesHome', params: openers.arrival() }),
      },
      {
        label: texts.GET_MY_QR_PH,
        flag: flags.IS_MY_QRPH_ENABLED,
        handlePress: navigateToQRPH,
      },
      {
        label: texts.STORE_REFERRAL,
        flag: flags.REFERRAL,
        isShown: () => keyValueStore.get(storageKeys.REFERRAL_CODE) !== '',
        Row: TellAFriend,
      },
      {
        label: texts.MY_SUKI_CUSTOMERS,
        isShown: () => keyValueStore.get(storageKeys.SHOW_END_CONSUMERS) === '1',
        handlePress: () => {
          openers.reportPress(texts.MY_SUKI_CUSTOMERS);
          setTTIStartTime({ key: storageKeys.TTI_START_SUKI_BOOK });
          navigate('SukiCustomers', { fromScreen });
        },
      },
      {
        label: appStrings.CASH_MANAGER,
        flag: flags.CASH_MANAGER,
        handlePress: () => {
          openers.reportPress(appStrings.CASH_MANAGER);
          openCashManager(fromScreen);
        },
      },
      {
        label: appStrings.PRICE_CHALLENGE,
        flag: flags.VALURO,
        handlePress: () => {
          openers.reportPress(appStrings.PRICE_CHALLENGE);
          return navigateToValuroHome();
        },
      },
      {
        label: appStrings.SUPER_DEALS,
        flag: flags.VOUCHERS,
        pillComponent: <PillContentCard pillLocation={SEVEN_AM_CONTENT_CARD_LOCATIONS.ACCOUNT_OPTIONS} />,
        handlePress: () => openSuperDeals(VOUCHER_TAB_KEYS.ALL),
      },
      {
        label: texts.MY_INSURANCE,
        flag: flags.ESERVICES,
        pillComponent: <InsurancePill />,
        additionalParameters: { description: 'Qualified for free insurance' },
        handlePress: () => {
          setTTIStartTime({ key: storageKeys.TTI_START_MY_INSURANCE });
          navigate('MyInsurance');
        },
      },
      {
        label: texts.MY_REWARDS,
        flag: flags.VUDARUR_ORDERING_FLOW,
        handlePress: () => {
          setTTIStartTime({ key: storageKeys.TTI_START_MY_REWARDS });
          openers.reportPress(texts.MY_REWARDS);
          navigate('MyRewards');
        },
      },
      { label: texts.JOIN_OUR_FB_GROUP, handlePress: () => openInApp(envConfig.FB_DEEPLINK, envConfig.FB_URL) },
      {
        label: texts.MERCHANDISING_PROGRAM,
        flag: flags.IS_MERCHANDIZING_ENABLED,
        handlePress: openers.openMerchandising,
      },
    ],
  },
  {
    label: texts.I_WANT_TO_UPDATE_MY_STORE_DETAILS,
    section: sections.STORE_DETAILS,
    options: [
      {
        label: texts.VIEW_ACCOUNT_DETAILS,
        pillComponent: <UpdateNudge type={UPDATE_NUDGE_TYPES.TAG} screenName={fromScreen} />,
        handlePress: () => navigate('MyAccountDetails'),
      },
      { label: texts.REQUEST_FOR_ACCOUNT_DELETION, Row: RequestForAccountDeletion },
    ],
  },
];

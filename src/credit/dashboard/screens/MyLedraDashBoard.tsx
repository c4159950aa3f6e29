import { useEffect } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { CreditTransactionRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useOwnerReturn } from '@/core/screenFocus';
import { isBrivo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { read } from '@/core/state/store';
import { DisplayOutstandingBills } from '@/credit/components/bills/DisplayOutstandingBills';
import { PoweredByBrivo } from '@/credit/components/PoweredByBrivo';
import { DashboardLimits } from '@/credit/dashboard/components/DashboardLimits';
import { creditCards } from '@/credit/dashboard/rules/creditCards';
import { texts } from '@/credit/dashboard/texts';
import { getOutstandingBills } from '@/credit/requests/outstandingBills';
import { loadCreditStanding } from '@/credit/requests/startUpCredit';
import { useCreditStanding } from '@/credit/requests/useCreditStanding';
import { MyLedraDashboard } from '@/credit/rules/content/dashboard';
import { getBillingDays } from '@/credit/rules/days';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { ledraScreenTestIds } from '@/credit/testIds';
import { texts as creditTexts } from '@/credit/texts';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { useGetPaySuppliers } from '@/suppliers/requests/useGetPaySuppliers';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { OtherWalletServices } from '@/wallet/components/sections/OtherWalletServices';
import { PayAtSuppliers } from '@/wallet/components/sections/PayAtSuppliers';
import { PayInApp } from '@/wallet/components/sections/PayInApp';
import { RecentWalletTransactions } from '@/wallet/components/sections/RecentWalletTransactions';
import { OTHER_SERVICES } from '@/wallet/rules/walletServices';

const screenName = screenNames.MyLedraDashboard;
const testID = ledraScreenTestIds.MY_LEDRA_DASHBOARD.LEDRA_DASHBOARD;
const source = envConfig.LEDRA_PAYMENT_OPTION;

/**
 * The main screen of store credit: how much is left, what the store has to pay back, and what the credit can pay for.
 */
const MyLedraDashBoard = ({ route: { params } }: ScreenProps<'MyLedraDashBoard'>) => {
  const { ttiTimeStart, previousScreenName, fetchOutstandingBills = true } = params;
  const { isFromBottomTabs = false, showBackButton = true } = params;
  const { details, creditServices, loading, hasFailed, reload } = useCreditStanding();
  const cards = creditCards(details, creditServices);

  const suppliers = useGetPaySuppliers();
  const transactions = useLoadedRest<{ data?: readonly CreditTransactionRecord[] }>({
    baseURL: envConfig.VELORA_API_BASE_URL,
    path: restPaths.MY_LEDRA.GET_TRANSACTIONS,
    params: { account_ids: `[${keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)}]`, page: 1, per_page: 3 },
  });
  useOwnerReturn(async () => {
    transactions.reload();
    const before = read(outstandingBillsSlice.selectors.unpaid);
    await getOutstandingBills({ isForList: true });
    // If a bill was paid in the meantime, there is more credit left. After a failure, the old limits stay on screen.
    if (read(outstandingBillsSlice.selectors.unpaid) !== before) loadCreditStanding().catch(() => {});
  });
  const recent = transactions.data?.data ?? [];
  const areLoading = transactions.status === 'loading';

  useEffect(() => {
    callTTIEvent({
      componentName: ttiComponentNames.MY_LEDRA.MY_LEDRA_DASHBOARD,
      current_screen_name: screenName,
      previousScreenName,
      startTime: ttiTimeStart,
    });
  }, [ttiTimeStart]);
  useEffect(() => {
    if (fetchOutstandingBills) getOutstandingBills({ isForList: true });
  }, [ttiTimeStart, previousScreenName]);

  return (
    <SimpleTemplate
      headerTitle={isFromBottomTabs && isBrivo() ? appStrings.BORROW : MyLedraDashboard.header}
      screenName={screenName}
      showBackButton={showBackButton}
      showCartButton={false}
      gradientBackground
      testID={testID}
    >
      <DisplayOutstandingBills
        testID={testID}
        screenName={screenName}
        billingDays={cards.isLocked ? [] : getBillingDays(details.collection_day)}
        calculatingLimits={loading}
        headerComponents={() =>
          hasFailed ? (
            <LoadFailed isSmall text={creditTexts.FAILED_TO_FETCH_CREDIT} onTryAgain={reload} />
          ) : (
            <DashboardLimits cards={cards} loading={loading} testID={testID} />
          )
        }
        footerComponents={
          <>
            {cards.canPay && (
              <>
                <PayAtSuppliers
                  screenName={screenName}
                  outboundSuppliers={suppliers.outboundSuppliers}
                  popularSuppliers={suppliers.popularSuppliers}
                  loading={suppliers.loading}
                />
                <PayInApp screenName={screenName} source={source} title={texts.PAY_IN_APP_USING_LEDRA} />
              </>
            )}
            {!envConfig.HIDE_WALLETS && (
              <OtherWalletServices
                screenName={screenName}
                otherInfo={{ source, isLedraVisible: cards.isLedraVisible }}
                showSeparator={false}
                loadingState={{ [OTHER_SERVICES.REQUEST_LEDRA_INCREASE]: loading }}
                title={texts.INCREASE_INVESTMENT_FOR_LEDRA}
              />
            )}
            {(areLoading || recent.length > 0) && (
              <RecentWalletTransactions
                screenName={screenName}
                source={source}
                loading={areLoading}
                transactions={recent}
                title={texts.RECENT_LEDRA_TRANSACTIONS}
              />
            )}
            <PoweredByBrivo />
          </>
        }
      />
    </SimpleTemplate>
  );
};

export default MyLedraDashBoard;

import { useEffect, useMemo, useRef, useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentTime } from '@/analytics/timing';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { useOwnerReturn } from '@/core/screenFocus';
import { read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { LedraWallet, usualHeight } from '@/credit/components/cards/LedraWallet';
import { getOutstandingBills, useGetOutStandingBills } from '@/credit/requests/outstandingBills';
import { refreshLimits } from '@/credit/requests/startUpCredit';
import { checkIsLedraAvailable, getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { operatingSystem } from '@/platform/device/device';
import { accountScreenOptionsSlice } from '@/profile/state/accountScreenOptionsSlice';
import { RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { useIsPainted } from '@/ui/components/afterFirstPaint';
import { Separator } from '@/ui/components/Separator';
import { Header } from '@/ui/header/Header';
import { HeaderCustomButton } from '@/ui/header/HeaderCustomButton';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { warnIfOffline } from '@/ui/overlays/Toast';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { BrivoWallet } from '@/wallet/components/sections/BrivoWallet';
import { OtherServices } from '@/wallet/components/sections/OtherServices';
import { OtherWalletServices } from '@/wallet/components/sections/OtherWalletServices';
import { PayAtSuppliers } from '@/wallet/components/sections/PayAtSuppliers';
import { PayInApp } from '@/wallet/components/sections/PayInApp';
import { RecentWalletTransactions } from '@/wallet/components/sections/RecentWalletTransactions';
import { WalletBarContainer } from '@/wallet/components/sections/WalletBarContainer';
import { useWalletOverview } from '@/wallet/requests/useWalletOverview';
import { OTHER_SERVICES } from '@/wallet/rules/walletServices';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';

const screenName = screenNames.PayLanding;

const ScanButton = () => (
  <HeaderCustomButton iconName="scan" text={uiTexts.SCAN_QR} onPress={() => navigate('UniversalScannerStack')} />
);

const history = {
  iconName: 'clock-rotate-left',
  text: texts.HISTORY,
  onPress: () => {
    const params = { previousScreenName: screenName, ttiTimeStart: getCurrentTime() };
    navigate('TokaraStack', { screen: 'TokaraHistory', params });
  },
};

/**
 * Loads the credit limits again. Returns true if the service has answered. After a failure, the old limits stay on
 * screen.
 */
const loadLimits = () =>
  refreshLimits(screenName).then(
    () => true,
    // A refusal is an answer, too. An error that isn't a `RequestFailure` is a fault of the app, and happens after the
    // service has answered.
    (failure) => !(failure instanceof RequestFailure) || refusalOf(failure) !== undefined,
  );
const loadCredit = () =>
  Promise.all([read(creditServicesSlice.selectors.fetchingLimits) || loadLimits(), getOutstandingBills()]);

const useCredit = () => {
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const isLoading = useSelector(creditServicesSlice.selectors.fetchingLimits);
  const standing = useSelector(accountScreenOptionsSlice.selectors.all);
  const { unpaid, overdueAmount = 0, loaded: bills } = useGetOutStandingBills();
  const [wasAnswered, setAnswered] = useState<boolean>();
  const hasAsked = useRef(false);
  useEffect(() => {
    // Load the limits again after the request at the app's start, because that request may have failed.
    if (isLoading || hasAsked.current) return;
    hasAsked.current = true;
    loadLimits().then(setAnswered);
  }, [isLoading]);
  useEffect(() => void getOutstandingBills(), []);
  const available = useMemo(() => checkIsLedraAvailable({ creditServices }), [creditServices, standing]);
  const details = getStoreCreditDetails();
  const isUnknown =
    !creditServices.length && (isEmpty(details) ? wasAnswered === false : toNumber(details.max_credit_limit) > 0);
  return {
    isLoading: isLoading || wasAnswered === undefined,
    ledraConfig: useMemo(
      () => ({
        // If it isn't known whether the store has credit, show the card for existing credit, and not an offer.
        isEnabled: available.isLedraEnabled || isUnknown,
        isVudarurEnabled: available.vudarurEnabled,
        isDuriduEnabled: available.duriduEnabled,
        vudarur: available.vudarurLimit,
        duridu: available.duriduLimit,
      }),
      [available, isUnknown],
    ),
    areBillsToCome: bills.status === 'loading',
    billsInfo: useMemo(() => ({ hasOverDueBills: overdueAmount > 0, billsAmount: unpaid }), [overdueAmount, unpaid]),
  };
};

/** The pay tab: the store's money, what it can pay for, and the latest transactions. */
const PayLanding = () => {
  const styles = useStyles();
  const wallet = useWalletOverview();
  const { status, isQRPHEnabled } = wallet;
  const { ledraConfig, billsInfo, areBillsToCome, isLoading } = useCredit();
  const [isRefreshing, setRefreshing] = useState(false);
  const isPainted = useIsPainted();
  useScreenFocusLogger({ screenName });

  const loadAll = () => Promise.all([wallet.loadAll(), loadCredit()]);
  // A browser can't pull to refresh, so load everything again when the owner returns.
  useOwnerReturn(operatingSystem === 'web' ? loadAll : wallet.loadMovements);
  const refreshData = async () => {
    setRefreshing(true);
    if (!(await warnIfOffline())) await loadAll();
    setRefreshing(false);
  };

  const loading = useMemo(
    () => ({ ...wallet.loading, [OTHER_SERVICES.REQUEST_LEDRA_INCREASE]: isLoading }),
    [wallet.loading, isLoading],
  );
  const otherInfo = useMemo(() => ({ status, isQRPHEnabled }), [status, isQRPHEnabled]);
  return (
    <ScreenFrame style={styles.screen} testID={ids.PAY_LANDING_SCREEN}>
      <Header
        theme="primary"
        title={texts.PAY}
        boldHeader
        rightIconComponent={ScanButton}
        showCustomButton
        customButtonProps={history}
        screenName={screenName}
        headerID={ids.PAY_LANDING_SCREEN}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refreshData}
            colors={[styles.refresh.color]}
            tintColor={styles.refresh.color}
          />
        }
        {...getID(ids.PAY_LANDING_SCREEN + ids.SCROLL_VIEW)}
      >
        <WalletBarContainer>
          <BrivoWallet
            points={wallet.coins}
            loading={loading}
            hasOverDueLedraBills={billsInfo.hasOverDueBills}
            status={status}
            isQRPHEnabled={isQRPHEnabled}
            screenName={screenName}
          />
          <ReservedRoom name="credit to pay with" mayGrow={isLoading || areBillsToCome} usualHeight={usualHeight}>
            <LedraWallet
              loading={isLoading && !ledraConfig.isEnabled}
              ledraConfig={ledraConfig}
              billsInfo={billsInfo}
              screenName={screenName}
            />
          </ReservedRoom>
        </WalletBarContainer>
        <Separator height={8} marginLeft={0} color={styles.band.backgroundColor} />
        <PayAtSuppliers {...wallet.suppliers} screenName={screenName} />
        <PayInApp screenName={screenName} />
        {isPainted && (
          <>
            <OtherWalletServices otherInfo={otherInfo} loadingState={loading} screenName={screenName} />
            <OtherServices screenName={screenName} />
            <RecentWalletTransactions {...wallet.recent} screenName={screenName} />
          </>
        )}
      </ScrollView>
    </ScreenFrame>
  );
};

export default PayLanding;

const useStyles = createStyles((theme) => ({
  screen: { backgroundColor: theme.surface },
  band: { backgroundColor: theme.backgroundColor },
  refresh: { color: theme.primaryBase },
}));

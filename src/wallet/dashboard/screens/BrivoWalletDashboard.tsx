import { useEffect, useMemo, useRef, useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { pull_refresh, tap_refresh } from '@/analytics/events/wallet';
import { callTTIEvent } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useOwnerReturn } from '@/core/screenFocus';
import { gateNow } from '@/core/session';
import { isCrumbo } from '@/core/settings/editions';
import { operatingSystem } from '@/platform/device/device';
import { Separator } from '@/ui/components/Separator';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { BrivoWallet } from '@/wallet/components/sections/BrivoWallet';
import { OtherWalletServices } from '@/wallet/components/sections/OtherWalletServices';
import { PayAtSuppliers } from '@/wallet/components/sections/PayAtSuppliers';
import { PayInApp } from '@/wallet/components/sections/PayInApp';
import { RecentWalletTransactions } from '@/wallet/components/sections/RecentWalletTransactions';
import { WalletBarContainer } from '@/wallet/components/sections/WalletBarContainer';
import { useWalletOverview } from '@/wallet/requests/useWalletOverview';
import { WALLET_SOURCE } from '@/wallet/rules/walletLinks';
import { OTHER_SERVICES } from '@/wallet/rules/walletServices';
import { walletTestIds } from '@/wallet/testIds';
import { texts } from '@/wallet/texts';

const screenName = screenNames.WalletSummaryActivity;

interface Refresh {
  isPullDown?: boolean;
  isTap?: boolean;
}

const BrivoWalletDashboard = ({ route: { params } }: ScreenProps<'BrivoWalletDashboard'>) => {
  const styles = useStyles();
  const wallet = useWalletOverview();
  const { status, isQRPHEnabled } = wallet;
  const [refreshing, setRefreshing] = useState<'pull' | 'tap'>();
  const otherInfo = useMemo(() => ({ source: WALLET_SOURCE, status, isQRPHEnabled }), [status, isQRPHEnabled]);
  const counters = useRef({ pull: 0, tap: 0 });

  const handleWalletRefresh = async ({ isPullDown = false, isTap = false }: Refresh = {}) => {
    const count = (kind: 'pull' | 'tap', report: typeof pull_refresh) => {
      const refresh_counter = ++counters.current[kind];
      report({ parameters: { refresh_counter, current_screen_name: screenName } });
      setRefreshing(kind);
    };
    if (isPullDown) count('pull', pull_refresh);
    if (isTap) count('tap', tap_refresh);
    if (!(await warnIfOffline())) {
      const [isAnswered] = isTap ? [await wallet.loadCoins()] : await wallet.loadAll();
      // If the sign-in has ended, the owner is asked to sign in instead.
      if (!isAnswered && gateNow() === 'open') Toast({ message: texts.BALANCE_NOT_LOADED });
    }
    setRefreshing(undefined);
  };
  // A browser can't pull to refresh, so load everything again when the owner returns.
  useOwnerReturn(() => (operatingSystem === 'web' ? wallet.loadAll() : wallet.loadMovements()));
  useEffect(() => {
    callTTIEvent({ current_screen_name: screenName, startTime: params?.ttiTimeStart });
  }, [params?.ttiTimeStart]);

  return (
    <SimpleTemplate headerTitle={appStrings.BRIVO_WALLET} screenName={screenName} showCartButton={false}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={refreshing === 'pull'}
            onRefresh={() => handleWalletRefresh({ isPullDown: true })}
            colors={[styles.refresh.color]}
            tintColor={styles.refresh.color}
          />
        }
        {...getID(walletTestIds.HOME.WALLET_DASHBOARD)}
      >
        <WalletBarContainer>
          <BrivoWallet
            hasRefreshOption
            handleWalletRefresh={() => handleWalletRefresh({ isTap: true })}
            points={wallet.coins}
            loading={refreshing === 'tap' ? { ...wallet.loading, [OTHER_SERVICES.WALLET]: true } : wallet.loading}
            status={status}
            isQRPHEnabled={isQRPHEnabled}
            screenName={screenName}
          />
        </WalletBarContainer>
        <Separator height={8} marginLeft={0} color={styles.band.backgroundColor} />
        <PayInApp source={WALLET_SOURCE} screenName={screenName} />
        {!isCrumbo() && <PayAtSuppliers {...wallet.suppliers} screenName={screenName} />}
        <OtherWalletServices otherInfo={otherInfo} loadingState={wallet.loading} screenName={screenName} />
        <RecentWalletTransactions {...wallet.recent} source={WALLET_SOURCE} screenName={screenName} />
      </ScrollView>
    </SimpleTemplate>
  );
};

export default BrivoWalletDashboard;

const useStyles = createStyles((theme) => ({
  band: { backgroundColor: theme.backgroundColor },
  refresh: { color: theme.primaryBase },
}));

import { useEffect, useRef, useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { getWallets } from '@/account/requests/userData';
import { UserContext } from '@/account/state/userContext';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { PesoText } from '@/catalog/components/price/PesoText';
import { iconNames } from '@/contract/iconNames';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { useShared } from '@/core/sharedContext';
import { getFormattedPesos } from '@/core/values/money';
import { texts } from '@/home/texts';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { SkeletonLoader } from '@/ui/components/SkeletonLoader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { BrivoWallet } from '@/ui/illustrations/BrivoWallet';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openTopUp } from '@/wallet/components/openTopUp';

const { LAST_KNOWN_COINS } = storageKeys;
const loadedCoins = () => UserContext.get().profileDetails.points;

/** The store's coins; until they have come, those of the last time. */
const useCoins = () => {
  const loaded = useShared(UserContext, ({ profileDetails }) => profileDetails.points);
  const [earlier] = useState(() => keyValueStore.get(LAST_KNOWN_COINS));
  const [hasFailed, setFailed] = useState(false);
  const load = async () => {
    setFailed(false);
    await getWallets();
    setFailed(loadedCoins() === undefined);
  };
  useEffect(() => {
    if (loadedCoins() === undefined) load();
  }, []);
  useRetryWithConnection(() => hasFailed && load());
  useEffect(() => {
    if (loaded !== undefined) keyValueStore.set(LAST_KNOWN_COINS, String(loaded));
  }, [loaded]);
  useViewComponentTTI({
    predicate: loaded !== undefined,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MERCHANT_SELECTION_WALLET,
    screenName: screenNames.MerchantSelection,
    componentName: ttiComponentNames.MERCHANT_SELECTION.wallet,
  });
  return { coins: loaded ?? (earlier === '' ? undefined : Number(earlier)), hasFailed, load };
};

/** The store's coins, and the way to more. */
export const Balance = () => {
  const styles = useStyles();
  const { coins, hasFailed, load } = useCoins();

  const amount = () => {
    if (coins !== undefined) {
      return <PesoText amount={getFormattedPesos(coins)} style={styles.amount} centavosStyle={styles.centavos} />;
    }
    return hasFailed ? null : <SkeletonLoader width={110} />;
  };
  return (
    <View style={styles.row}>
      <View style={styles.balance}>
        <Text style={styles.label} numberOfLines={1}>
          {texts.BALANCE}
        </Text>
        <View style={styles.coins}>
          <BrivoWallet width={22} height={22} />
          {amount()}
        </View>
        {hasFailed && (
          <Text style={styles.failed} onPress={load} accessibilityRole="button">
            {coins === undefined ? texts.BALANCE_NOT_LOADED : texts.BALANCE_IS_OLD}
          </Text>
        )}
      </View>
      <TouchableOpacity style={styles.button} onPress={openTopUp} accessibilityRole="button">
        <FAIcon icon={iconNames.PLUS} size={16} color={styles.buttonLabel.color} />
        <Text style={styles.buttonLabel} numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {texts.TOP_UP}
        </Text>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowBetweenCenter,
    gap: 8,
    marginHorizontal: 14,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  balance: { flex: 1, minWidth: 0 },
  label: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textMid },
  coins: { ...Containers.rowStartCenter, gap: 8, minHeight: 32 },
  amount: { ...Typography.boldText, flexShrink: 1, fontSize: 20, lineHeight: 32, color: theme.textHigh },
  centavos: { fontSize: 14 },
  failed: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.errorText },
  button: {
    ...Containers.rowCenterCenter,
    gap: 6,
    height: 44,
    marginRight: -8,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: theme.primaryBase,
  },
  buttonLabel: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));

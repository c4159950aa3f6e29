import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { currencySign } from '@/core/settings/currency';
import { getPadEndDecimals, getRoundedBillsDue } from '@/core/values/money';
import { type CreditLineTile, MyLedraDashboard } from '@/credit/rules/content/dashboard';
import { texts } from '@/credit/texts';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { MyLedraIcons } from './MyLedraIcons';

interface LedraLimitProps {
  type: CreditLineTile;
  amount?: number;
  maxLimit?: number;
  isLocked?: boolean;
  isLockedTemporarily?: boolean;
  testID: string;
  hasTwoLimits?: boolean;
  isVisible?: boolean;
  screenName?: string;
  loading?: boolean;
  displayMaxLimit?: boolean;
}

const { vudarur, locked, temporarilyLocked } = MyLedraDashboard;

/** Writes a limit as "₱8,000". Centavos are added only if there are any. */
const maximum = (limit: number) => {
  const [whole, centavos] = getRoundedBillsDue(limit);
  return `${currencySign}${whole}${centavos && `.${getPadEndDecimals(centavos)}`}`;
};

/** How much is left of a credit line. */
export const LedraLimit = ({
  type,
  amount = 0,
  maxLimit = 0,
  isLocked = false,
  isLockedTemporarily = false,
  testID,
  hasTwoLimits = false,
  isVisible = true,
  screenName = '',
  loading = false,
  displayMaxLimit = true,
}: LedraLimitProps) => {
  const styles = useStyles();
  const [startTime] = useState(getCurrentTime);
  useEffect(() => {
    if (!isVisible) return;
    callTTIEvent({
      componentName: [ttiComponentNames.MY_LEDRA.LEDRA_LIMIT, type.label].filter(Boolean).join(' '),
      startTime,
      previousScreenName: screenHistory().previousScreen,
      shouldRemoveTTIKey: false,
      current_screen_name: screenName,
    });
  }, []);
  if (!isVisible) return null;

  const isOff = isLocked || isLockedTemporarily;
  const isNotice = type.description === temporarilyLocked.description && isLockedTemporarily;
  const off = isOff && styles.off;
  return (
    <View
      style={[
        styles.tile,
        type.label === vudarur.label && hasTwoLimits && styles.first,
        isNotice && styles.notice,
        (isLocked || isNotice) && styles.foot,
      ]}
      {...getID(testID)}
    >
      <View style={styles.head}>
        <View style={styles.icon}>
          <MyLedraIcons iconName={type.image} isLocked={isOff} />
        </View>
        <View style={styles.words}>
          <Text style={[styles.label, type.description === locked.description && styles.largeLabel, off]}>
            {type.label}
          </Text>
          {type.description ? <Text style={styles.note}>{type.description}</Text> : null}
        </View>
      </View>
      {isLocked ? null : loading ? (
        <SkeletonLoader width={104} customContainerStyles={styles.loading} />
      ) : (
        <DisplayAmount amount={amount} roundingType="round" intStyle={[styles.amount, off]} centStyle={styles.cents} />
      )}
      {!isOff && displayMaxLimit && (loading || maxLimit > 0) && (
        <View style={styles.maximum}>
          <Text style={styles.maximumText}>{`${texts.MAX_LIMIT} `}</Text>
          {loading ? <SkeletonLoader width={48} /> : <Text style={styles.maximumText}>{maximum(maxLimit)}</Text>}
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { flex: 1, padding: 12 },
  first: { borderRightWidth: 1, borderRightColor: theme.borderTertiary },
  notice: { borderTopWidth: 1, borderTopColor: theme.borderTertiary },
  foot: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  head: Containers.rowStartStart,
  // Icons have different sizes. This box keeps each icon on the same line as the label.
  icon: { ...Containers.columnCenterCenter, minWidth: 22, height: 19 },
  words: { flex: 1 },
  label: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  largeLabel: { fontSize: 15, lineHeight: 22 },
  off: { color: theme.textDisabledNew },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  loading: { marginVertical: 6 },
  amount: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  cents: { fontSize: 14 },
  maximum: Containers.rowStartCenter,
  maximumText: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
}));

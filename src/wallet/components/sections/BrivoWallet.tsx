import { memo } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { isCrumbo } from '@/core/settings/editions';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { FAIcon } from '@/ui/icons/FAIcon';
import { BrivoWallet as WalletPicture } from '@/ui/illustrations/BrivoWallet';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { handleQRPHNavigation } from '@/wallet/components/handleQRPHNavigation';
import { openTopUp } from '@/wallet/components/openTopUp';
import { qrPhLabel } from '@/wallet/rules/payLandingServices';
import { type LoadingServices, OTHER_SERVICES } from '@/wallet/rules/walletServices';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';
import { texts as walletTexts } from '@/wallet/texts';

interface BrivoWalletProps {
  /** The number of the store's coins. It is missing until the app knows it. */
  points?: number;
  loading?: LoadingServices;
  /**
   * The status of the store's application for a QR code. It is empty if the store hasn't applied, and `null` if this
   * isn't known.
   */
  status?: string | null;
  isQRPHEnabled?: boolean;
  hasOverDueLedraBills?: boolean;
  /** Shows a button that loads the coins again. */
  hasRefreshOption?: boolean;
  handleWalletRefresh?: () => void;
  screenName?: string;
}

interface ActionProps {
  icon: string;
  label: string;
  /** Makes the buttons paler, because the screen's main button is on another card. */
  isQuiet: boolean;
  onPress: () => void;
}

const testID = ids.BRIVO_WALLET;

const Action = ({ icon, label, isQuiet, onPress }: ActionProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={[styles.button, isQuiet && styles.quiet]}
      activeOpacity={0.8}
      onPress={onPress}
      accessibilityRole="button"
      {...getID(testID + ids.BUTTON + label)}
    >
      <FAIcon icon={icon} size={20} color={styles.icon.color} iconId={testID + ids.ICON + icon} />
      <Text style={styles.buttonText} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {label}
      </Text>
    </TouchableOpacity>
  );
};

/** The store's coins, with buttons to get more. */
export const BrivoWallet = memo(
  ({
    points,
    loading = {},
    status = '',
    isQRPHEnabled = false,
    hasOverDueLedraBills = false,
    hasRefreshOption = false,
    handleWalletRefresh,
    screenName = '',
  }: BrivoWalletProps) => {
    const styles = useStyles();
    const openWallet = () => {
      const parameters = { button_name: ButtonNames.BRIVO_WALLET_CARD, current_screen_name: screenName };
      click_button({ parameters });
      navigate('TokaraStack', { screen: 'BrivoWalletDashboard', params: { ttiTimeStart: getCurrentTime() } });
    };
    const topUp = () => {
      click_button({ parameters: { button_name: 'WalletTopUp', current_screen_name: screenName } });
      openTopUp();
    };
    return (
      <View style={styles.card} {...getID(testID + ids.CONTAINER)}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => (handleWalletRefresh ? handleWalletRefresh() : openWallet())}
        >
          <View style={styles.head} {...getID(testID + ids.TITLE)}>
            <WalletPicture width={24} height={24} />
            <Text style={styles.title}>{appStrings.TOKARA}</Text>
            {!hasRefreshOption && (
              <FAIcon
                icon={iconNames.CHEVRON_RIGHT}
                size={14}
                color={styles.arrow.color}
                iconId={testID + ids.ICON + iconNames.CHEVRON_RIGHT}
              />
            )}
          </View>
          {loading[OTHER_SERVICES.WALLET] ? (
            <SkeletonLoader width={140} customContainerStyles={styles.loading} />
          ) : points === undefined ? (
            <Text style={styles.unknown}>{walletTexts.BALANCE_NOT_LOADED}</Text>
          ) : (
            <DisplayAmount
              amount={points}
              roundingType="float"
              intStyle={styles.amount}
              centStyle={styles.cents}
              testID={testID + ids.AMOUNT}
            />
          )}
        </TouchableOpacity>
        {hasRefreshOption && (
          <TouchableOpacity
            style={styles.refresh}
            hitSlop={18}
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={handleWalletRefresh}
            {...getID(testID + ids.REFRESH_OPTION)}
          >
            <FAIcon icon={iconNames.ROTATE_REVERSE} size={12} color={styles.note.color} />
            <Text style={styles.note}>{texts.TAP_CARD_TO_REFRESH}</Text>
          </TouchableOpacity>
        )}
        <View style={styles.buttons}>
          {!isCrumbo() && (
            <Action
              icon={iconNames.PLUS_CIRCLE}
              label={appStrings.TOP_UP}
              isQuiet={hasOverDueLedraBills}
              onPress={topUp}
            />
          )}
          {isQRPHEnabled &&
            (loading[OTHER_SERVICES.QRPH] ? (
              <View style={styles.button}>
                <SkeletonLoader width={70} />
              </View>
            ) : (
              <Action
                icon={iconNames.QR_CODE}
                label={qrPhLabel(status === null ? null : status !== '')}
                isQuiet={hasOverDueLedraBills}
                onPress={() => handleQRPHNavigation({ screenName, status })}
              />
            ))}
        </View>
      </View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  card: { padding: 12, borderRadius: 12, backgroundColor: theme.surface },
  head: { ...Containers.rowStartCenter, gap: 8 },
  title: { ...Typography.titleText, lineHeight: 24, color: theme.textHigh },
  arrow: { color: theme.primaryBase },
  loading: { height: 24, marginVertical: 6 },
  amount: { ...Typography.boldText, fontSize: 24, lineHeight: 36, color: theme.textHigh },
  cents: { fontSize: 16 },
  unknown: { ...Typography.regularText, fontSize: 13, lineHeight: 36, color: theme.errorText },
  refresh: { ...Containers.rowStartCenter, alignSelf: 'flex-start', gap: 6 },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 8 },
  button: {
    ...Containers.rowCenterCenter,
    flex: 1,
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  quiet: { borderWidth: 1, borderColor: theme.borderPrimary, backgroundColor: theme.surface },
  icon: { color: theme.textPrimary },
  buttonText: { ...Typography.boldText, ...TextSize.row, flexShrink: 1, color: theme.textHigh },
}));

import { LinearGradient } from 'expo-linear-gradient';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate } from '@/core/navigation';
import { useShared } from '@/core/state/sharedContext';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { runGetStoreCashOnHand } from '@/storetools/requests/cashManager/cashOnHand';
import { CashManagerContext } from '@/storetools/state/cashManagerContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const prefix = ids.CASH_MANAGER_HOME_PREFIX;
const { MY_CASH_ON_HAND_TXT, CASH_AMOUNT_TXT, UPDATE_CASH_BTN, MY_SALES_REPORT_BTN } = ids.CASH_MANAGER_HOME_SCREEN;

/** The length of "₱999,999". A longer amount has a smaller font size, so that it stays on one line. */
const shortAmount = 8;

const report = (button: string, current_screen_name: string) =>
  click_button({ parameters: { 'Button Name': button, current_screen_name } });

/** The store's cash, with buttons to correct it and to open the sales report. */
export const CashManagerHomeHeaderCard = ({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const { accentDark, accentBase } = useTheme();
  const cash = useShared(CashManagerContext, ({ cashOnHand }) => cashOnHand);
  const updatedAt = useShared(CashManagerContext, ({ cashUpdatedAt }) => cashUpdatedAt);
  const isKnown = useShared(CashManagerContext, ({ isCashKnown }) => isCashKnown);
  const isLoading = useShared(CashManagerContext, ({ cashOnHandLoading }) => cashOnHandLoading);
  const [pesos, centavos] = getFormattedPesos(cash).split('.');
  const isShown = isKnown || cash;

  const updateCash = () => {
    report(ButtonNames.CashManager.UPDATE_CASH, screenName);
    setTTIStartTime({ key: storageKeys.TTI_START_CASH_MANAGER_UPDATE_CASH_ON_HAND });
    navigate('CashManagerUpdateCashOnHand', { cashManagerUpdateType: 'update', fromScreen: screenName });
  };
  const openReport = () => {
    report(ButtonNames.CashManager.SALES_REPORT, screenName);
    setTTIStartTime({ key: storageKeys.TTI_START_CASH_MANAGER_SALES_REPORT });
    navigate('CashManagerSalesReport', { fromScreen: screenName });
  };
  return (
    <View style={styles.card}>
      <LinearGradient colors={[accentDark, accentBase]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.top}>
        <View style={[styles.figures, { minWidth: scaledWithText(140) }]}>
          <Text style={styles.title} {...getID(prefix + MY_CASH_ON_HAND_TXT)}>
            {texts.MY_CASH_ON_HAND}
          </Text>
          <Text
            style={[styles.pesos, pesos!.length > shortAmount && styles.longPesos]}
            maxFontSizeMultiplier={1.3}
            {...getID(prefix + CASH_AMOUNT_TXT)}
          >
            {isShown ? pesos : '—'}
            <Text style={styles.centavos}>{isShown ? `.${centavos}` : ' '}</Text>
          </Text>
          {/* This line is there even without a date, so that the content below doesn't move later. */}
          <Text style={styles.updated}>
            {updatedAt ? `${texts.UPDATED} ${formatDate(updatedAt, dateFormats.MMMDDyyyyhhmma)}` : ' '}
          </Text>
        </View>
        <ZTButton
          label={texts.UPDATE_CASH}
          onPress={updateCash}
          buttonStyles={styles.update}
          textStyles={styles.updateLabel}
          buttonTestID={prefix + UPDATE_CASH_BTN}
        />
      </LinearGradient>
      {!isKnown && isLoading === false && (
        <LoadFailed text={texts.CASH_NOT_LOADED} onTryAgain={runGetStoreCashOnHand} isSmall />
      )}
      <TouchableOpacity
        style={styles.sales}
        activeOpacity={0.8}
        onPress={openReport}
        accessibilityRole="button"
        {...getID(prefix + MY_SALES_REPORT_BTN)}
      >
        <Text style={styles.salesLabel}>{texts.SALES_REPORT}</Text>
        <FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.salesLabel.color} />
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    marginHorizontal: 14,
    marginTop: 8,
    overflow: 'hidden',
  },
  top: { ...Containers.rowBetweenCenter, flexWrap: 'wrap', gap: 12, padding: 12 },
  figures: { flex: 1 },
  title: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
  pesos: { ...Typography.boldText, ...TextSize.page, color: theme.colorBGTextHigh },
  longPesos: { fontSize: 20 },
  centavos: { fontSize: 16 },
  updated: { ...Typography.regularText, ...TextSize.note, color: theme.colorBGTextHigh },
  update: {
    ...Containers.columnCenterCenter,
    flexShrink: 0,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colorBGTextHigh,
  },
  updateLabel: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.colorBGTextHigh },
  sales: { ...Containers.rowBetweenCenter, minHeight: 48, paddingHorizontal: 12 },
  salesLabel: { ...Typography.titleText, color: theme.primaryBase },
}));

import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { callTTIEvent, getTTIStartTime, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { useLoad } from '@/services/requests/useLoad';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerHeaderRightIcons } from '@/storetools/components/cashManager/CashManagerHeaderRightIcons';
import { CashManagerSalesReportItem } from '@/storetools/components/cashManager/CashManagerSalesReportItem';
import { runGetRevenueReport } from '@/storetools/requests/cashManager/cashManagerRequests';
import { formatRevenueValue } from '@/storetools/rules/cashManager/amounts';
import { rangeOf, totalOf } from '@/storetools/rules/cashManager/revenue';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.CashManager.CashManagerSalesReport;
const prefix = ids.CASH_MANAGER_SALES_REPORT_PREFIX;
const suffixes = ids.CASH_MANAGER_UPDATE_CASH_SCREEN;

const names = ttiComponentNames.CASH_MANAGER.salesReport;
/** The ways to load a report. Each has the key of its start time and the name of its timing event. */
const arrivals = [
  [storageKeys.TTI_START_CASH_MANAGER_SALES_REPORT, names.firstView],
  [storageKeys.TTI_START_REFRESH_SALE_REPORT, names.refresh],
  [storageKeys.TTI_START_PREV_SALE_REPORT, names.previousPeriod],
  [storageKeys.TTI_START_NEXT_SALE_REPORT, names.nextPeriod],
] as const;

interface TurnProps {
  icon: string;
  label: string;
  isOff: boolean;
  onPress: () => void;
  testID: string;
}

/** A button that opens the previous or the next week. */
const Turn = ({ icon, label, isOff, onPress, testID }: TurnProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={[styles.turn, isOff && styles.off]}
      activeOpacity={0.8}
      onPress={onPress}
      disabled={isOff}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={isOff}
      {...getID(testID)}
    >
      <FAIcon icon={icon} size={20} color={styles.arrow.color} />
    </TouchableOpacity>
  );
};

/** The store's earnings on each day of a week. */
const CashManagerSalesReport = ({ route: { params } }: ScreenProps<'CashManagerSalesReport'>) => {
  const styles = useStyles();
  /** The date that the app sends to get the shown week. It is null for the current week. */
  const week = useRef<string | null>(null);
  const loaded = useLoad(() => runGetRevenueReport({ revenueDate: week.current }));
  const { data, isReloading, reload } = loaded;

  useEffect(() => {
    const [startTimeToInteractionKey, componentName] = arrivals.find(([key]) => getTTIStartTime({ key })) ?? [];
    if (!data || !componentName) return;
    callTTIEvent({
      startTimeToInteractionKey,
      componentName,
      current_screen_name: screenName,
      previousScreenName: params.fromScreen ?? '',
      shouldRemoveTTIKey: true,
    });
  }, [data]);

  const show = async (date: string | null, startKey: string) => {
    const before = week.current;
    setTTIStartTime({ key: startKey });
    week.current = date;
    // If the new week can't be loaded, go back to the old date, because the screen still shows the old week.
    if (!(await reload())) week.current = before;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new function would be drawn as a new component
  const Buttons = useCallback(
    () => (
      <CashManagerHeaderRightIcons
        isShowHelp
        isShowRotate
        onRefreshCallBack={() => show(week.current, storageKeys.TTI_START_REFRESH_SALE_REPORT)}
        screeName={screenName}
        testID={prefix + suffixes.FAQ_BTN}
      />
    ),
    [],
  );

  const turnTo = (date: string | null, button: string, startKey: string) => ({
    isOff: !date || isReloading,
    onPress: () => {
      click_button({ parameters: { 'Button Name': button, current_screen_name: screenName } });
      show(date, startKey);
    },
  });
  const { SALES_REPORT_LEFT, SALES_REPORT_RIGHT } = ButtonNames.CashManager;
  return (
    <SimpleTemplate
      headerTitle={texts.REPORT_TITLE}
      showCartButton={false}
      RightButtons={Buttons}
      screenName={screenName}
      testID={prefix}
    >
      <LoadedView
        loaded={loaded}
        failedText={texts.REPORT_NOT_LOADED}
        skeleton={<RowsLoader count={8} height={48} />}
        style={styles.state}
      >
        {({ report, prev, next }) => (
          <ScrollView contentContainerStyle={styles.content}>
            {(report.length > 0 || prev || next) && (
              <View style={styles.period}>
                <Turn
                  {...turnTo(prev, SALES_REPORT_LEFT, storageKeys.TTI_START_PREV_SALE_REPORT)}
                  icon={iconNames.CHEVRON_LEFT}
                  label={texts.EARLIER}
                  testID={prefix + suffixes.LEFT_CHEV_BTN}
                />
                <Text style={styles.range} {...getID(prefix + suffixes.DATE_TXT)}>
                  {rangeOf(report)}
                </Text>
                <Turn
                  {...turnTo(next, SALES_REPORT_RIGHT, storageKeys.TTI_START_NEXT_SALE_REPORT)}
                  icon={iconNames.CHEVRON_RIGHT}
                  label={texts.LATER_WEEK}
                  testID={prefix + suffixes.RIGHT_CHEV_BTN}
                />
              </View>
            )}
            {report.length ? (
              <>
                <View style={styles.total}>
                  <Text style={styles.totalLabel} {...getID(prefix + suffixes.TOTAL_TXT)}>
                    {texts.TOTAL}
                  </Text>
                  <Text style={styles.totalAmount} {...getID(prefix + suffixes.TOTAL_AMOUNT_TXT)}>
                    {formatRevenueValue(totalOf(report))}
                  </Text>
                </View>
                {report.map((day, index) => (
                  <CashManagerSalesReportItem key={day.date} revenueItem={day} index={index} />
                ))}
              </>
            ) : (
              <ZTEmptyList message={texts.NO_SALES} />
            )}
          </ScrollView>
        )}
      </LoadedView>
    </SimpleTemplate>
  );
};

export default CashManagerSalesReport;

const useStyles = createStyles((theme) => ({
  state: { flex: 1, padding: 14 },
  content: { flexGrow: 1, paddingBottom: 16 },
  period: { ...Containers.rowBetweenCenter, paddingHorizontal: 14, paddingVertical: 8 },
  turn: {
    ...Containers.columnCenterCenter,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: theme.highlight,
  },
  off: { opacity: 0.4 },
  arrow: { color: theme.textPrimary },
  range: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  total: { ...Containers.rowBetweenCenter, gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  totalLabel: { ...Typography.titleText, color: theme.textMid },
  totalAmount: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
}));

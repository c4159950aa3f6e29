import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { TokaraLedgerEntry } from '@/contract/records/coins';
import type { CreditTransactionRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { dateFormats } from '@/core/values/dateFormats';
import { convertToLocalDate, formatDate } from '@/core/values/dates';
import { isLedraSource } from '@/credit/rules/sources';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { CoinAmount } from '@/wallet/components/CoinAmount';
import { openCoinReport } from '@/wallet/components/openCoinReport';
import { titleOf } from '@/wallet/rules/coinEntry';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';
import { Section } from './Section';

type Transaction = Partial<TokaraLedgerEntry & Pick<CreditTransactionRecord, 'transaction_date' | 'is_confirmed'>>;

interface RecentWalletTransactionsProps {
  loading?: boolean;
  screenName?: string;
  transactions?: readonly (TokaraLedgerEntry | CreditTransactionRecord)[];
  /** `LEDRA_PAYMENT_OPTION` if these are transactions of store credit. Otherwise, they are transactions of coins. */
  source?: string;
  containerStyle?: StyleProp<ViewStyle>;
  title?: string;
  showSeparator?: boolean;
  showTransactionAsCard?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** Loads the transactions again. It is only set if they couldn't be loaded. */
  onTryAgain?: () => void;
}

interface RowProps {
  transaction: Transaction;
  isOfCredit: boolean;
  isCard: boolean;
  onPress: () => void;
  testID: string;
}

const testID = ids.RECENT_WALLET_TRANSACTIONS;

const Arrow = () => {
  const { arrow } = useStyles();
  const icon = iconNames.CHEVRON_RIGHT;
  return <FAIcon icon={icon} size={12} color={arrow.color} iconId={testID + ids.ICON + icon} />;
};

const Row = ({ transaction, isOfCredit, isCard, onPress, testID: rowID }: RowProps) => {
  const styles = useStyles();
  const { createdAt, transaction_date, uiDetails, is_confirmed } = transaction;
  const when = createdAt ? convertToLocalDate(createdAt) : transaction_date;
  const format = isOfCredit ? dateFormats.MMMMDDyyyyhhmmA : dateFormats.MMMDDyyyyhhmmA;
  const amount = <CoinAmount entry={transaction} isPlain={isOfCredit} testID={rowID + ids.AMOUNT} />;
  return (
    <TouchableOpacity
      style={isCard ? styles.card : styles.row}
      activeOpacity={0.8}
      disabled={isOfCredit}
      onPress={onPress}
      accessibilityRole={isOfCredit ? undefined : 'button'}
      {...getID(rowID)}
    >
      <View style={styles.words}>
        {isOfCredit && !is_confirmed && (
          <View style={styles.processing}>
            <FAIcon icon={iconNames.ARROWS_ROTATE} size={11} color={styles.processingText.color} />
            <Text style={styles.processingText}>{appStrings.PROCESSING}</Text>
          </View>
        )}
        <View style={styles.line}>
          <Text
            style={styles.title}
            numberOfLines={isOfCredit ? undefined : lineLimit(2)}
            {...getID(rowID + ids.TITLE)}
          >
            {titleOf(transaction)}
          </Text>
          {isCard && amount}
        </View>
        {isCard && uiDetails ? (
          <Text style={styles.note} numberOfLines={lineLimit(2)} {...getID(rowID + ids.DESCRIPTION)}>
            {uiDetails}
          </Text>
        ) : null}
        <View style={styles.line}>
          <Text style={styles.note} {...getID(rowID + ids.DESCRIPTION)}>
            {formatDate(when, format)}
          </Text>
          {isCard && <Arrow />}
        </View>
      </View>
      {!isCard && amount}
    </TouchableOpacity>
  );
};

const Skeletons = ({ isCard }: { isCard: boolean }) => {
  const styles = useStyles();
  return Array.from({ length: isCard ? 5 : 3 }, (_, index) => (
    <View key={index} style={isCard ? styles.card : styles.row}>
      <View style={[styles.words, styles.skeleton]}>
        <SkeletonLoader width={160} />
        <SkeletonLoader width={96} />
      </View>
      <SkeletonLoader width={64} />
    </View>
  ));
};

/** The latest transactions of coins or of store credit. */
export const RecentWalletTransactions = memo(
  ({
    loading = false,
    screenName = '',
    transactions = [],
    source,
    containerStyle,
    title,
    showSeparator = false,
    showTransactionAsCard: isCard = false,
    titleStyle,
    onTryAgain,
  }: RecentWalletTransactionsProps) => {
    const styles = useStyles();
    const isOfCredit = isLedraSource(source);
    const viewAll = () => {
      const button_name = `${ButtonNames.ViewAll}${isOfCredit ? 'Ledra' : 'Wallet'}Transactions`;
      click_button({ parameters: { button_name, current_screen_name: screenName } });
      if (isOfCredit) return navigate('MyLedraStack', { screen: 'LedraTransactionHistory' });
      const params = { previousScreenName: screenName, ttiTimeStart: getCurrentTime() };
      navigate('TokaraStack', { screen: 'TokaraHistory', params });
    };
    const open = (transaction: Transaction) => {
      const parameters = {
        button_name: 'RecentWalletTransactions',
        current_screen_name: screenName,
        loyalty_point_id: transaction.id,
      };
      click_button({ parameters });
      openCoinReport(transaction, screenName);
    };
    const viewAllButton = (
      <TouchableOpacity
        style={isCard ? styles.foot : styles.viewAll}
        hitSlop={16}
        onPress={viewAll}
        accessibilityRole="button"
        {...getID(`${testID}${ids.BUTTON}${ButtonNames.ViewAll}`)}
      >
        <Text style={styles.link} maxFontSizeMultiplier={1.3}>
          {isCard ? texts.VIEW_ALL_WALLET_TRANSACTIONS : appStrings.VIEW_ALL}
        </Text>
        <Arrow />
      </TouchableOpacity>
    );
    return (
      <Section
        title={title || texts.RECENT_WALLET_TRANSACTIONS}
        titleStyle={titleStyle}
        action={!isCard && !loading && viewAllButton}
        containerStyle={containerStyle}
        showSeparator={showSeparator}
        testID={testID}
      >
        <View style={styles.list} {...getID(testID + ids.LIST_CONTAINER)}>
          {loading ? (
            <Skeletons isCard={isCard} />
          ) : (
            transactions.map((transaction: Transaction, index) => (
              <Row
                key={String(transaction.id)}
                transaction={transaction}
                isOfCredit={isOfCredit}
                isCard={isCard}
                onPress={() => open(transaction)}
                testID={`${testID}${ids.LIST_ITEM}-${index}`}
              />
            ))
          )}
          {onTryAgain && <LoadFailed isSmall text={appStrings.TRANSACTIONS_NOT_LOADED} onTryAgain={onTryAgain} />}
          {!loading && !onTryAgain && !transactions.length && <Text style={styles.none}>{texts.NO_TRANSACTIONS}</Text>}
        </View>
        {isCard && viewAllButton}
      </Section>
    );
  },
);

const useStyles = createStyles((theme) => ({
  list: { paddingHorizontal: 14 },
  row: {
    ...Containers.rowStartStart,
    gap: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
  },
  card: { ...cardEdge(theme), ...Containers.rowStartStart, gap: 12, marginBottom: 12, padding: 12 },
  words: { flex: 1, gap: 2 },
  skeleton: { gap: 8 },
  line: { ...Containers.rowBetweenCenter, gap: 12 },
  title: { ...Typography.titleText, flex: 1, lineHeight: 20, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, flexShrink: 1, color: theme.textLow },
  none: { ...Typography.regularText, ...TextSize.text, paddingVertical: 8, color: theme.textMid },
  processing: {
    ...Containers.rowStartCenter,
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  processingText: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textMid },
  viewAll: { ...Containers.rowStartCenter, flexShrink: 0, gap: 6 },
  foot: { ...Containers.rowCenterCenter, gap: 6, minHeight: 44 },
  link: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  arrow: { color: theme.textPrimary },
}));

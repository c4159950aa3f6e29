import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { currencySign } from '@/core/settings/currency';
import { amountRoundedDownWithCommas } from '@/core/values/money';
import {
  getPaymentStateData,
  getTotalAmountDue,
  isBlockedWithoutOutstandingBalance,
  isDueInNext7Days,
  isDueTomorrow,
  isNoOutStandingPayment,
} from '@/credit/rules/paymentStates';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { navigateToMyBills } from './openers';

interface CreditBillProps {
  /** The state of the store's debt, one of `PAYMENT_STATE`. Without a state, nothing is shown. */
  status?: string;
  screenName?: string;
  headerLabel?: string;
  linearGradientColors?: readonly string[];
  hideButton?: boolean;
  hideIcon?: boolean;
  hideSubLabel?: boolean;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

const Bill = ({
  look: { header, button, customStyle },
  status = '',
  screenName = '',
  headerLabel = '',
  linearGradientColors = [],
  hideButton = false,
  hideIcon = false,
  hideSubLabel = false,
  disabled = false,
  containerStyle,
  textStyle,
  mainContainerStyle,
}: CreditBillProps & { look: NonNullable<ReturnType<typeof getPaymentStateData>> }) => {
  const styles = useStyles();
  const theme = useTheme();
  const billsSortedByDate = useSelector(outstandingBillsSlice.selectors.billsSortedByDate);
  const isPlain = isNoOutStandingPayment(status);
  const isSmall = isPlain || isDueInNext7Days(status);
  const isBlocked = isBlockedWithoutOutstandingBalance(status);
  const [whole, centavos] = amountRoundedDownWithCommas({
    amount: getTotalAmountDue(Object.values(billsSortedByDate).flat(), status),
  });
  const openBills = () => {
    const button_name = isSmall ? ButtonNames.VIEW_CREDIT_BILLS : ButtonNames.PAY_CREDIT_BILLS_NOW;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    navigateToMyBills({ status });
  };

  const isUrgent = !isSmall && !isDueTomorrow(status);
  const buttonColor = isUrgent ? theme.negativeText : theme.textHigh;
  const content = (
    <>
      <View style={[styles.words, !isSmall && styles.centred]}>
        <View style={styles.head}>
          {header.icon && !hideIcon && <FAIcon icon={header.icon} size={16} color={theme.colorBGTextHigh} />}
          <Text style={[isPlain ? styles.plainLabel : styles.label, !isSmall && styles.largeLabel, textStyle]}>
            {headerLabel || header.label}
          </Text>
        </View>
        {!isPlain && !isBlocked && (
          <Text style={[styles.amount, !isSmall && styles.largeAmount, textStyle]} {...getID('credit-bill-amount')}>
            {`${currencySign}${whole}.${centavos}`}
          </Text>
        )}
        {header.subLabel && !hideSubLabel ? <Text style={[styles.note, textStyle]}>{header.subLabel}</Text> : null}
      </View>
      {!hideButton && !isBlocked && button?.label ? (
        <View
          style={[
            styles.button,
            isPlain && styles.plainButton,
            isUrgent && styles.urgentButton,
            !isSmall && styles.wideButton,
          ]}
        >
          <Text style={[styles.buttonText, { color: buttonColor }]}>{button.label}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={buttonColor} />
        </View>
      ) : null}
    </>
  );
  const colors = linearGradientColors.length ? linearGradientColors : customStyle.linearGradientColors;
  const card = [styles.card, isSmall && styles.row, customStyle.container, containerStyle];
  return (
    <TouchableOpacity
      style={mainContainerStyle}
      activeOpacity={0.8}
      accessibilityRole="button"
      disabled={disabled || isBlocked}
      onPress={openBills}
      {...getID('credit-bill')}
    >
      {isPlain ? (
        <View style={card}>{content}</View>
      ) : (
        <LinearGradient colors={colors as [string, string]} style={card}>
          {content}
        </LinearGradient>
      )}
    </TouchableOpacity>
  );
};

/** How much the store has to pay back, and how urgent that is. */
export const CreditBill = (props: CreditBillProps) => {
  const look = getPaymentStateData(props.status ?? '', useTheme());
  return look ? <Bill {...props} look={look} /> : null;
};

const useStyles = createStyles((theme) => ({
  card: { gap: 12 },
  row: Containers.rowBetweenCenter,
  words: { flexShrink: 1, gap: 4 },
  centred: { alignItems: 'center' },
  head: { ...Containers.rowStartCenter, gap: 6 },
  plainLabel: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  label: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.colorBGTextHigh },
  largeLabel: { fontSize: 15, lineHeight: 22 },
  amount: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.colorBGTextHigh },
  largeAmount: { fontSize: 32, lineHeight: 44 },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
  button: {
    ...Containers.rowCenterCenter,
    flexShrink: 0,
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: theme.surface,
  },
  plainButton: { backgroundColor: theme.highlight },
  urgentButton: { backgroundColor: theme.colorBGTextHigh },
  wideButton: { alignSelf: 'stretch', minHeight: 48 },
  buttonText: { ...Typography.boldText, ...TextSize.row },
}));

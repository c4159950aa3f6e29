import { memo } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { navigateToLoanCenter } from '@/credit/components/navigateToLoanCenter';
import { LedraWalletBarInfo } from '@/credit/rules/content/walletBarInfo';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { payLandingTestIds as ids } from '@/wallet/testIds';

interface LedraWalletProps {
  loading?: boolean;
  screenName?: string;
  ledraConfig?: {
    isEnabled?: boolean;
    isVudarurEnabled?: boolean;
    isDuriduEnabled?: boolean;
    vudarur?: number;
    duridu?: number;
  };
  billsInfo?: { hasOverDueBills?: boolean; billsAmount?: number };
}

const id = ids.LEDRA_WALLET;
/** The height of the card for a store with credit and a bill to pay. */
export const usualHeight = scaledWithText(190);

/** The card for store credit in the pay tab. It shows how much is left of each credit line, and the bills to pay. */
export const LedraWallet = memo(
  ({
    loading = false,
    screenName = '',
    ledraConfig: { isEnabled = false, isVudarurEnabled, isDuriduEnabled, vudarur = 0, duridu = 0 } = {},
    billsInfo: { hasOverDueBills = false, billsAmount = 0 } = {},
  }: LedraWalletProps) => {
    const styles = useStyles();
    const theme = useTheme();
    if (loading) {
      return (
        <ZTContentLoader height={usualHeight}>
          <ZTRect width="100%" height={usualHeight} rx={12} ry={12} />
        </ZTContentLoader>
      );
    }

    const { title, subtitle, billsHeader, billsButton } = LedraWalletBarInfo({
      isEnabled,
      hasOverDue: hasOverDueBills,
    });
    const limits = [
      ...(isVudarurEnabled ? [{ label: appStrings.VUDARUR, amount: vudarur }] : []),
      ...(isDuriduEnabled ? [{ label: appStrings.KALYO_PLUS, amount: duridu }] : []),
    ];
    const open = (button_name: string) => () => {
      click_button({ parameters: { button_name, current_screen_name: screenName } });
      navigateToLoanCenter();
    };
    // If bills are overdue, the limits are pale, because the store can't use its credit.
    const pale = hasOverDueBills && styles.pale;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        // Hide this large button from screen readers. Otherwise, they couldn't reach the buttons inside it.
        accessible={false}
        focusable={false}
        onPress={open(ButtonNames.LEDRA_WALLET_CARD)}
        {...getID(id + ids.CONTAINER)}
      >
        <TouchableOpacity
          style={styles.head}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={open(ButtonNames.LEDRA_WALLET_CARD)}
        >
          <ZTIcons icon={illustrationNames.LEDRA_ICON} width={32} height={32} />
          <View style={styles.words}>
            <Text style={styles.title} {...getID(id + ids.TITLE)}>
              {title}
            </Text>
            {subtitle !== '' && (
              <Text style={styles.note} {...getID(id + ids.DESCRIPTION)}>
                {subtitle}
              </Text>
            )}
          </View>
          <FAIcon
            icon={iconNames.CHEVRON_RIGHT}
            size={14}
            color={theme.primaryBase}
            iconId={id + ids.ICON + iconNames.CHEVRON_RIGHT}
          />
        </TouchableOpacity>
        {isEnabled && limits.length > 0 && (
          <View style={styles.limits} {...getID(id + ids.LIMIT + ids.CONTAINER)}>
            {limits.map(({ label, amount }, index) => (
              <View key={label} style={styles.words}>
                <DisplayAmount
                  amount={amount}
                  roundingType="normal"
                  intStyle={[styles.amount, pale]}
                  testID={`${id + ids.LIMIT}-${index + 1}${ids.AMOUNT}`}
                />
                <Text style={[styles.note, pale]} {...getID(`${id + ids.LIMIT}-${index + 1}${ids.TITLE}`)}>
                  {label}
                </Text>
              </View>
            ))}
          </View>
        )}
        {billsAmount > 0 && (
          <View style={styles.bills}>
            <View style={[styles.words, { minWidth: scaledWithText(90) }]}>
              <View style={styles.billsHead} {...getID(id + ids.BILLS + ids.CONTAINER)}>
                {hasOverDueBills && (
                  <FAIcon
                    icon={iconNames.EXCLAMATION_CIRCLE}
                    size={13}
                    color={theme.errorText}
                    iconId={id + ids.ICON + iconNames.EXCLAMATION_CIRCLE}
                  />
                )}
                <Text style={[styles.note, hasOverDueBills && styles.overdue]} {...getID(id + ids.BILLS + ids.TITLE)}>
                  {billsHeader}
                </Text>
              </View>
              <DisplayAmount amount={billsAmount} testID={id + ids.BILLS + ids.AMOUNT} />
            </View>
            <TouchableOpacity
              style={[styles.button, hasOverDueBills && styles.urgentButton]}
              activeOpacity={0.8}
              accessibilityRole="button"
              onPress={open(billsButton.name)}
              {...getID(id + ids.BUTTON + billsButton.name)}
            >
              <Text style={[styles.buttonText, hasOverDueBills && styles.urgentText]}>{billsButton.label}</Text>
              <FAIcon
                icon={iconNames.CHEVRON_RIGHT}
                size={11}
                color={hasOverDueBills ? theme.colorBGTextHigh : theme.textPrimary}
              />
            </TouchableOpacity>
          </View>
        )}
      </TouchableOpacity>
    );
  },
);

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), padding: 14, backgroundColor: theme.surface },
  head: { ...Containers.rowStartCenter, gap: 12 },
  words: { flex: 1 },
  title: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  limits: { ...Containers.rowStartStart, gap: 12, marginTop: 12 },
  amount: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  pale: { color: theme.textDisabled },
  bills: {
    ...Containers.rowBetweenCenter,
    flexWrap: 'wrap',
    gap: 12,
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
  },
  billsHead: { ...Containers.rowStartCenter, gap: 4 },
  overdue: { color: theme.errorText },
  button: {
    ...Containers.rowCenterCenter,
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: theme.primaryBase,
  },
  buttonText: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
  urgentButton: { borderColor: theme.negativeBase, backgroundColor: theme.negativeBase },
  urgentText: { color: theme.colorBGTextHigh },
}));

import { type RefObject, useState } from 'react';
import { type ColorValue, Text, View } from 'react-native';
import { RenderProcessingFee } from '@/checkout/credit/components/RenderProcessingFee';
import { amountFault, enterAmount } from '@/checkout/rules/amountEntry';
import { DEFAULTS_PAYMENT_TEXTS } from '@/checkout/rules/amountEntryTexts';
import { getPromoDetailsEnterSelectedAmount } from '@/checkout/rules/payment/paymentPromos';
import {
  isPaymentUsingLedra,
  isPaymentUsingLedraInstallments,
  isPaymentUsingTokara,
} from '@/checkout/rules/payment/paymentTests';
import { testIds } from '@/checkout/testIds';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditService } from '@/contract/records/credit';
import type { VoucherRecord } from '@/contract/records/voucher';
import { currencySign } from '@/core/settings/currency';
import { numberWithCommas, removeAmountFormat } from '@/core/values/money';
import { installmentPlan } from '@/credit/rules/installments';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTKeyboard } from '@/ui/keypad/ZTKeyboard';
import type { KeypadReport } from '@/ui/keypad/ZTKeypad';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { useSheetState } from '@/ui/overlays/sheetState';
import { Containers } from '@/ui/styles/containers';
import { customStyles } from '@/ui/styles/customStyles';
import { dimensions } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface EnterAmountHeadingProps {
  keyBoardRef: RefObject<BottomSheet | null>;
  handleToggleSheet: (isOpen?: boolean) => void;
  isKeyboardOpen: boolean;
  onPressProceedButton: (amount: number) => void;
  /** True from the press on the button until the next screen opens. */
  isLoading?: boolean;
  /** How the owner pays, if this is chosen already. If not, the owner chooses it after typing the amount. */
  selectedMode?: string;
  totalAmount?: number;
  /** The store's balance of coins. */
  points?: number;
  ledraAmount?: number;
  ledraMinCredit?: number;
  hasDailyAvailableLimit?: boolean;
  selectedCreditOption?: Partial<CreditService>;
  serviceType?: string;
  hasPesosSymbol?: boolean;
  disabled?: boolean;
  isRimbo?: boolean;
  paymentPromoOption?: VoucherRecord | null;
  /** The largest amount that can be typed. It is the total of the purchase, if that is known. */
  maxLimit?: number;
  bottomBackground?: ColorValue;
}

/** Asks for an amount: how much to pay, or how much of a balance to use. */
export const EnterAmountHeading = ({
  keyBoardRef,
  handleToggleSheet,
  isKeyboardOpen,
  onPressProceedButton,
  isLoading = false,
  selectedMode = '',
  totalAmount,
  points,
  ledraAmount,
  ledraMinCredit = 0,
  hasDailyAvailableLimit,
  selectedCreditOption,
  serviceType,
  hasPesosSymbol = true,
  disabled = false,
  isRimbo,
  paymentPromoOption,
  maxLimit,
  bottomBackground,
}: EnterAmountHeadingProps) => {
  const styles = useStyles();
  // Make the keys smaller on a short phone, so that the typed amount stays visible above them.
  const [keysHeight] = useState(() => Math.min(340, Math.round(dimensions('window').height * 0.42)));
  const [entry, setEntry] = useSheetState(`amount of ${totalAmount}`, '');
  const isLedra = isPaymentUsingLedra(selectedMode) || isPaymentUsingLedraInstallments(selectedMode);
  const minAmount = isLedra ? ledraMinCredit : 0;
  const texts = DEFAULTS_PAYMENT_TEXTS({
    isTokara: isPaymentUsingTokara(selectedMode),
    isLedra,
    points,
    ledraAmount,
    minAmount,
    serviceType,
    disabled,
    isRimbo,
    hasDailyLimit: hasDailyAvailableLimit,
    maxAmount: maxLimit,
  });
  const fault = amountFault({ entry, texts, minAmount, hasMode: selectedMode !== '' });
  const amount = removeAmountFormat(entry);
  const shown = (hasPesosSymbol ? currencySign : '') + (entry ? numberWithCommas(entry) : '0.00');
  const { paymentPromoInfo: promo, finalWalletAmount } = getPromoDetailsEnterSelectedAmount({
    paymentPromoOption,
    totalAmount,
    walletAmount: entry,
  });

  const { fee, total } = installmentPlan({ amount: finalWalletAmount, option: selectedCreditOption ?? {} });

  const press = ({ closeKeyboard, ...key }: KeypadReport) => {
    if (closeKeyboard) return handleToggleSheet(false);
    setEntry((before) => enterAmount(before, key, maxLimit));
  };
  const button = (
    <ScreenFoot>
      <LargeButton
        label={texts.btnText}
        // On a short phone, a label of two lines would push the last row of keys out of the sheet.
        maxFontSizeMultiplier={1.3}
        onPress={() => onPressProceedButton(amount)}
        isDisabled={disabled || amount <= 0 || fault !== ''}
        isLoading={isLoading}
        buttonTestID={testIds.ENTER_AMOUNT.PROCEED}
      />
    </ScreenFoot>
  );

  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <Text style={styles.label}>{texts.inputLabel}</Text>
        {texts.subHeaderText ? <Text style={styles.balance}>{texts.subHeaderText}</Text> : null}
        <TouchableOpacity
          style={[styles.field, isKeyboardOpen && styles.inUse, fault !== '' && styles.wrong]}
          onPress={() => handleToggleSheet()}
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel={`${texts.inputLabel}, ${shown}`}
          {...getID(testIds.ENTER_AMOUNT.FIELD)}
        >
          <Text style={[styles.amount, !entry && styles.empty]} numberOfLines={1}>
            {shown}
          </Text>
        </TouchableOpacity>
        {fault ? <Text style={styles.fault}>{fault}</Text> : null}
        {!fault && texts.minimumAmountText ? <Text style={styles.balance}>{texts.minimumAmountText}</Text> : null}
        {selectedCreditOption ? (
          <RenderProcessingFee
            selectedCreditOption={selectedCreditOption}
            paymentPromoOption={paymentPromoOption}
            amountEntered={amount}
            processingFee={fee}
            totalLedraRequired={total}
            paymentPromoInfo={promo}
          />
        ) : null}
        {promo.promoInfo1 && !selectedCreditOption ? (
          <View style={styles.promo}>
            <FAIcon icon={iconNames.TAG} size={16} color={styles.promoText.color} />
            <Text style={styles.promoText}>{promo.promoInfo1}</Text>
            <Text style={styles.promoValue}>{promo.promoValue1}</Text>
          </View>
        ) : null}
      </View>
      <View style={{ backgroundColor: bottomBackground }}>{button}</View>
      <ZTKeyboard
        sheetRef={keyBoardRef}
        spoken={`${shown} ${fault}`}
        maxHeight={keysHeight}
        onKeyPress={press}
        onKeypadClose={() => handleToggleSheet(false)}
        showRecommendedAmounts={false}
        hasDecimals
        disabled={disabled}
        renderAvoidingViewContent={() => button}
        testId={testIds.ENTER_AMOUNT.KEY}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, justifyContent: 'space-between' },
  content: { gap: 8, paddingVertical: 16, paddingHorizontal: 14 },
  label: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  balance: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  field: customStyles.textInput.textInputBox(theme),
  inUse: { borderColor: theme.primaryLight },
  wrong: { borderColor: theme.negativeBase },
  amount: { ...Typography.boldText, ...TextSize.page, color: theme.lightBGHigh },
  empty: { color: theme.lightBGLow },
  fault: { ...Typography.regularText, ...TextSize.row, color: theme.errorText },
  promo: { ...Containers.rowStartStart, gap: 8 },
  promoText: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.accentText },
  promoValue: { ...Typography.semiBoldText, ...TextSize.row, color: theme.accentText },
}));

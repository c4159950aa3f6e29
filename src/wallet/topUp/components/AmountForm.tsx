import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { PayButton } from '@/checkout/components/PayButton';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { currencySign } from '@/core/settings/currency';
import { removeAmountFormat } from '@/core/values/money';
import type { AskedTerms, Terms } from '@/services/payments/useTerms';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTKeyboard } from '@/ui/keypad/ZTKeyboard';
import type { KeypadReport } from '@/ui/keypad/ZTKeypad';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { walletTestIds } from '@/wallet/testIds';
import { amountAfterKey } from '@/wallet/topUp/rules/amountKeys';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { EnterTopUpAmount } from './EnterTopUpAmount';
import { TopUpHeader } from './TopUpHeader';

interface AmountFormProps {
  /** The typed amount, with its separators. */
  amount: string;
  /** Called with each new amount. `isOffered` is true if the owner pressed one of the offered amounts. */
  onChange: (amount: string, isOffered: boolean) => void;
  maxAmount?: number;
  error: boolean;
  /** The limit, or what is wrong with the amount. */
  message: string;
  /** Why the request has failed. The owner can send the same amount again. */
  notice?: string;
  errorColor?: string;
  showDecimals?: boolean;
  /** The store's coins. */
  tokara?: string;
  /** The fee and the total. */
  summary: ReactNode;
  caption?: string;
  buttonText: string;
  /** Shows whether the fee and the limits have loaded. Until then, the owner can't pay. */
  asked: AskedTerms;
  onSubmit: (terms: Terms) => void;
  isSending: boolean;
  /** The test ids start with this. */
  testID: string;
  buttonTestID: string;
  children?: ReactNode;
}

/** Asks for the amount of a top-up, and shows its fee and total. */
export const AmountForm = ({
  amount,
  onChange,
  maxAmount,
  error,
  message,
  notice = '',
  errorColor,
  showDecimals = true,
  tokara,
  summary,
  caption,
  buttonText,
  asked,
  onSubmit,
  isSending,
  testID,
  buttonTestID,
  children,
}: AmountFormProps) => {
  const styles = useStyles();
  const keys = useRef<BottomSheet>(null);
  const [isTyping, setTyping] = useState(false);
  const open = () => {
    setTyping(true);
    showBottomSheetByRef(keys);
  };
  const close = () => {
    setTyping(false);
    closeBottomSheetByRef(keys);
  };
  // This is newer than `amount` if the owner touches two keys before the next render.
  const latest = useRef(amount);
  latest.current = amount;
  const press = ({ closeKeyboard, ...key }: KeypadReport) => {
    const before = latest.current;
    if (closeKeyboard) {
      if (before) onChange(before, false);
      return close();
    }
    latest.current = amountAfterKey(before, key, maxAmount);
    if (latest.current !== before) onChange(latest.current, false);
  };
  const isLow = useWindowDimensions().height < 700;
  const wordsOverKeys = 48 + (caption && !isLow ? 28 : 0);
  const foot = (hasButton = true) => (
    <ScreenFoot>
      {summary}
      {hasButton && caption ? <Text style={styles.caption}>{caption}</Text> : null}
      {hasButton && (
        <PayButton
          asked={asked}
          label={buttonText}
          onPay={(terms) => {
            // The owner hasn't seen the new amount yet.
            if (latest.current !== amount) return;
            close();
            onSubmit(terms);
          }}
          isDisabled={error || removeAmountFormat(amount) <= 0}
          buttonTestID={buttonTestID}
        />
      )}
    </ScreenFoot>
  );
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <TopUpHeader
          headingText={texts.MAGKANO_ANG_GUSTO_I_TOP_UP}
          tokara={tokara}
          showContent={tokara !== undefined}
        />
        <EnterTopUpAmount
          amount={amount}
          errorColor={errorColor}
          showDecimals={showDecimals}
          error={error || notice !== ''}
          message={error ? message : notice || message}
          handleToggleSheet={open}
          isInUse={isTyping}
          testIdButton={testID + walletTestIds.INPUT.INPUTFIELD}
          testIdMessage={testID + walletTestIds.INPUT.TEXT}
        />
        {children}
      </ScrollView>
      {foot()}
      <ZTKeyboard
        sheetRef={keys}
        spoken={`${currencySign}${amount || 0} ${error ? message : ''}`}
        maxHeight={(isLow ? 360 : 424) + scaledWithText(wordsOverKeys)}
        onKeyPress={press}
        onAmountBarPress={(offered) => {
          latest.current = amountAfterKey('', { character: String(offered) });
          onChange(latest.current, true);
        }}
        onKeypadClose={close}
        hasDecimals={showDecimals}
        // On a short phone, hide the button above the number keys, because it would cover the amount.
        renderAvoidingViewContent={() => foot(!isLow)}
        testId={`${testID}-`}
      />
      <LoadingModal show={isSending} message={UNPLANNED_TOPUP.REQUESTING_TOPUP_MESSAGE} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, justifyContent: 'space-between' },
  content: { gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  caption: { ...Typography.regularText, ...TextSize.note, textAlign: 'center', color: theme.textMid },
}));

import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { getFormattedPesos } from '@/core/values/money';
import { AmountConfirmationSheet } from '@/credit/limitRequest/components/AmountConfirmationSheet';
import { judgeNewLimit } from '@/credit/limitRequest/rules/newLimit';
import { limitTexts as texts } from '@/credit/limitTexts';
import { useRequestCreditLimit } from '@/credit/requests/useRequestCreditLimit';
import { ledraScreenTestIds } from '@/credit/testIds';
import { EnterSupplierCode } from '@/scanner/components/suppliers/EnterSupplierCode';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTKeyboard } from '@/ui/keypad/ZTKeyboard';
import type { KeypadReport } from '@/ui/keypad/ZTKeypad';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.RequestCreditLine.InputAmountScreen;
const { SUBMIT_REQUEST_CAPITAL, CONFIRM_LIMIT_REQUEST } = ButtonNames;
const testID = ledraScreenTestIds.REQUEST_CREDIT_LIMIT.INPUT_AMOUNT;
const longest = 7;

const CreditLimitAmount = ({ route: { params } }: ScreenProps<'CreditLimitAmount'>) => {
  const styles = useStyles();
  const { option } = params;
  const [startTime] = useState(getCurrentTime);
  const [typed, setTyped] = useState('');
  const keys = useRef<BottomSheet>(null);
  const confirmation = useRef<BottomSheet>(null);
  const { loading, requestNewLimit } = useRequestCreditLimit();
  const { amount, isAllowed, hint } = judgeNewLimit(typed, option);

  const press = ({ character = '', isDelete, closeKeyboard }: KeypadReport) => {
    if (closeKeyboard) return closeBottomSheetByRef(keys);
    setTyped((before) =>
      isDelete ? before.slice(0, -1) : (before + character).replace(/^0+|\D/g, '').slice(0, longest),
    );
  };
  const submit = () => {
    click_button({ parameters: { button_name: SUBMIT_REQUEST_CAPITAL, current_screen_name: screenName } });
    closeBottomSheetByRef(keys);
    view_popup({
      parameters: {
        pop_up_name: popUpNames.REVIEW_LIMIT_REQUEST,
        current_screen_name: screenName,
        timeSpent: getCurrentTime() - startTime,
      },
    });
    showBottomSheetByRef(confirmation, 1500);
  };
  const confirm = () => {
    const current_screen_name = popUpNames.REVIEW_LIMIT_REQUEST;
    click_button({ parameters: { button_name: CONFIRM_LIMIT_REQUEST, current_screen_name } });
    closeBottomSheetByRef(confirmation);
    const { credit_limit_id, type, type_id } = option;
    requestNewLimit({ credit_limit_id, type, type_id, amount });
  };

  const foot = (
    <ScreenFoot>
      <LargeButton
        label={texts.SUBMIT_REQUEST}
        onPress={submit}
        isDisabled={!isAllowed}
        buttonTestID={`${testID}-${SUBMIT_REQUEST_CAPITAL}`}
      />
    </ScreenFoot>
  );
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false}>
      <View style={styles.page}>
        <Text style={styles.heading} accessibilityRole="header">
          {texts.REQUEST_LIMIT_INCREASE}
        </Text>
        <EnterSupplierCode
          label={`${texts.NEW_LIMIT}: ${option.label ?? ''}`}
          textToDisplay={getFormattedPesos(amount, false)}
          isEmpty={!typed}
          isError={typed !== '' && !isAllowed}
          message={hint}
          handleToggleSheet={() => showBottomSheetByRef(keys)}
          testID={`${testID}-field`}
        />
      </View>
      {foot}
      <ZTKeyboard
        sheetRef={keys}
        spoken={`${getFormattedPesos(amount, false)} ${isAllowed ? '' : hint}`}
        maxHeight={340}
        onKeyPress={press}
        showRecommendedAmounts={false}
        renderAvoidingViewContent={() => foot}
        testId={`${testID}-`}
      />
      <AmountConfirmationSheet
        sheetRef={confirmation}
        amount={typed}
        label={option.label}
        handleBottomSheetClose={() => closeBottomSheetByRef(confirmation)}
        handleNavigation={confirm}
        testID="limit-confirmation"
      />
      <LoadingModal show={loading} message={texts.SENDING_REQUEST} />
    </SimpleTemplate>
  );
};

export default CreditLimitAmount;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, gap: 16, paddingTop: 4, paddingHorizontal: 14 },
  heading: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
}));

import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { useTellInFront } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { usePending } from '@/core/usePending';
import { formatDate } from '@/core/values/dates';
import { getProfile } from '@/profile/rules/profile';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { AmountInput } from '@/storetools/components/cashManager/AmountInput';
import { useCashEntry } from '@/storetools/components/cashManager/useCashEntry';
import { CashManagerContext } from '@/storetools/state/cashManagerContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const prefix = ids.CASH_MANAGER_UPDATE_CASH_PREFIX;
const { CASH_INPUT_FIELD, UPDATE_CASH_BTN } = ids.CASH_MANAGER_SALES_REPORT_SCREEN;

/** From this hour, the app asks for the cash if the owner hasn't counted it today. */
const UPDATE_CASH_ON_HAND_TIME_SLOT = 18;

const isCountDue = (countedAt: string | null) =>
  new Date().getHours() >= UPDATE_CASH_ON_HAND_TIME_SLOT && formatDate(countedAt) !== formatDate(new Date());

interface CashManagerUpdateCashBottomSheetProps {
  screenName: string;
  /** True if no other question is open. */
  canAsk: boolean;
}

/** Asks for the cash on hand at the end of the day, but only once while the home is open. */
export const CashManagerUpdateCashBottomSheet = ({ screenName, canAsk }: CashManagerUpdateCashBottomSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  const hasAsked = useRef(false);
  const tellInFront = useTellInFront();
  const isCashKnown = useShared(CashManagerContext, (state) => state.isCashKnown);
  useEffect(() => {
    if (!canAsk || !isCashKnown || hasAsked.current) return;
    hasAsked.current = true;
    if (isCountDue(CashManagerContext.get().cashUpdatedAt)) tellInFront(() => showBottomSheetByRef(sheet));
  }, [canAsk, isCashKnown]);
  return (
    <ZTBottomSheet ref={sheet} maxHeight={260}>
      <CashForm screenName={screenName} onSaved={() => closeBottomSheetByRef(sheet)} />
    </ZTBottomSheet>
  );
};

const CashForm = ({ screenName, onSaved }: { screenName: string; onSaved: () => void }) => {
  const styles = useStyles();
  const { amount, setAmount, isReady, save } = useCashEntry();
  const { pending, waitFor } = usePending();
  const [firstName = ''] = (getProfile().fmcg_profile.account?.store?.customer_name ?? '').split(' ');
  const press = async () => {
    click_popup_button({
      parameters: {
        'Button Name': texts.SAVE_CASH,
        popup_name: popUpNames.CashManager.EODUpdateCash,
        current_screen_name: screenName,
      },
    });
    if (await save()) onSaved();
  };
  return (
    <View style={styles.form}>
      <Text style={styles.title} accessibilityRole="header">
        {texts.cashOf(firstName)}
      </Text>
      <AmountInput value={amount} onChange={setAmount} textInputID={prefix + CASH_INPUT_FIELD} />
      <LargeButton
        label={texts.SAVE_CASH}
        onPress={() => waitFor(texts.SAVING, press)}
        isLoading={Boolean(pending)}
        isDisabled={!isReady}
        buttonTestID={prefix + UPDATE_CASH_BTN}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  form: { paddingTop: 16, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
}));

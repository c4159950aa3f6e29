import { useCallback } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { usePending } from '@/core/usePending';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { AmountInput } from '@/storetools/components/cashManager/AmountInput';
import { CashManagerHeaderRightIcons } from '@/storetools/components/cashManager/CashManagerHeaderRightIcons';
import { CashManagerIcon } from '@/storetools/components/cashManager/CashManagerIcon';
import { useCashEntry } from '@/storetools/components/cashManager/useCashEntry';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const { CashManager } = screenNames;
const prefix = ids.CASH_MANAGER_CASH_ON_HAND_PREFIX;
const { CASH_INPUT_FIELD, CONTINUE_BTN, FAQ_BTN } = ids.CASH_MANAGER_CASH_ON_HAND_SCREEN;

/** The owner enters the store's cash here. This screen opens once before the first use, and later from the home. */
const CashManagerUpdateCashOnHand = ({ route: { params }, navigation }: ScreenProps<'CashManagerUpdateCashOnHand'>) => {
  const styles = useStyles();
  const isUpdate = params.cashManagerUpdateType === 'update';
  /**
   * The home of the cash manager gets this name as `fromScreen`. The name tells the home which timing event to report.
   */
  const screenName = isUpdate ? CashManager.CashManagerUpdateCashOnHand : CashManager.CashManagerInputCashOnHand;
  useOpeningTime({
    screenName: CashManager.CashManagerUpdateCashOnHand,
    startKey: 'TTI_START_CASH_MANAGER_UPDATE_CASH_ON_HAND',
    fromScreen: params.fromScreen,
  });
  const { amount, setAmount, isReady, save } = useCashEntry();
  const { pending, waitFor } = usePending();

  const press = async () => {
    setTTIStartTime({ key: storageKeys[isUpdate ? 'TTI_START_UPDATE_CASH_ON_HAND' : 'TTI_START_INPUT_CASH_ON_HAND'] });
    click_button({ parameters: { 'Button Name': texts.SAVE_CASH, current_screen_name: screenName } });
    if (!(await save())) return;
    if (!isUpdate) keyValueStore.set(storageKeys.IS_CASH_MANAGER_CASH_ON_HAND_SHOWN, true);
    // Don't open the home if the owner left this screen while the cash was being saved.
    if (!navigation.isFocused()) return;
    if (isUpdate) navigation.navigate('CashManagerHome', { fromScreen: screenName });
    else navigation.replace('CashManagerStack', { screen: 'CashManagerHome', params: { fromScreen: screenName } });
  };
  const Help = useCallback(
    () => <CashManagerHeaderRightIcons isShowHelp screeName={screenName} testID={prefix + FAQ_BTN} />,
    [screenName],
  );
  return (
    <SimpleTemplate
      headerTitle={texts.CASH_TITLE}
      showCartButton={false}
      RightButtons={Help}
      screenName={CashManager.CashManagerUpdateCashOnHand}
      testID={prefix}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.question}>{texts.CASH_QUESTION}</Text>
        <AmountInput value={amount} onChange={setAmount} textInputID={prefix + CASH_INPUT_FIELD} />
        <ZTIcons icon={illustrationNames.CASH} iconStyle={styles.picture} />
        <View style={styles.advice}>
          <CashManagerIcon width={32} height={32} fillColor={styles.sign.color} bgColor={styles.wallet.color} />
          <Text style={styles.info}>{texts.CASH_INFO}</Text>
        </View>
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.SAVE_CASH}
          onPress={() => waitFor(texts.SAVING, press)}
          isLoading={Boolean(pending)}
          isDisabled={!isReady}
          buttonTestID={prefix + CONTINUE_BTN}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default CashManagerUpdateCashOnHand;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 4, padding: 14 },
  question: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  picture: { alignSelf: 'center', marginVertical: 12 },
  advice: { ...Containers.rowStartCenter, gap: 12, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  sign: { color: theme.lightBGHighlight },
  wallet: { color: theme.iconLightBG },
  info: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
}));

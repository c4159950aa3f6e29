import { useEffect, useState } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useIsScreenFocused, useScreenFocusEffect } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerExpensesList } from '@/storetools/components/cashHome/CashManagerExpensesList';
import { CashManagerHomeHeaderCard } from '@/storetools/components/cashHome/CashManagerHomeHeaderCard';
import { CashManagerUpdateCashBottomSheet } from '@/storetools/components/cashHome/CashManagerUpdateCashBottomSheet';
import { FutureExpenseModal } from '@/storetools/components/cashHome/FutureExpenseModal';
import { openNewExpense } from '@/storetools/components/cashHome/openNewExpense';
import { CashManagerHeaderRightIcons } from '@/storetools/components/cashManager/CashManagerHeaderRightIcons';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { loadUnknownCash } from '@/storetools/requests/cashManager/cashOnHand';
import { CashManagerContext } from '@/storetools/state/cashManagerContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const names = screenNames.CashManager;
const screenName = names.CashManagerHome;
const prefix = ids.CASH_MANAGER_HOME_PREFIX;
const { FAQ_BTN, ADD_EXPENSE_BTN } = ids.CASH_MANAGER_HOME_SCREEN;

const timings = ttiComponentNames.CASH_MANAGER.cashManagerHome;
/** The screens that return here after saving. Each has the name of its timing event and the key of its start time. */
const returns: Readonly<Record<string, readonly [componentName: string, startKey: string]>> = {
  [names.CashManagerUpdateCashOnHand]: [timings.updateCashOnHand, storageKeys.TTI_START_UPDATE_CASH_ON_HAND],
  [names.CashManagerInputCashOnHand]: [timings.inputCashOnHand, storageKeys.TTI_START_INPUT_CASH_ON_HAND],
  [names.CashManagerAddExpense]: [timings.saveCashExpense, storageKeys.TTI_START_ADD_CASH_EXPENSE],
  [names.CashManagerEditExpense]: [timings.editCashExpense, storageKeys.TTI_START_EDIT_CASH_EXPENSE],
};

const Help = () => <CashManagerHeaderRightIcons isShowHelp screeName={screenName} testID={prefix + FAQ_BTN} />;

/** The store's cash, and its spent and planned expenses. */
const CashManagerHome = ({ route: { params }, navigation }: ScreenProps<'CashManagerHome'>) => {
  const { colorBGTextHigh } = useTheme();
  const { fromScreen } = params;
  const isFocused = useIsScreenFocused();
  const isLoading = useShared(CashManagerContext, ({ cashOnHandLoading }) => cashOnHandLoading);
  const [arePlansAsked, setPlansAsked] = useState(false);
  useOpeningTime({ screenName, startKey: 'TTI_START_CASH_MANAGER_HOME', fromScreen });
  useScreenFocusEffect(loadUnknownCash);

  useEffect(() => {
    if (!fromScreen || !isFocused) return;
    navigation.setParams({ fromScreen: null });
    const [componentName, startTimeToInteractionKey] = returns[fromScreen] ?? [];
    callTTIEvent({
      componentName,
      startTimeToInteractionKey,
      current_screen_name: screenName,
      previousScreenName: fromScreen,
      shouldRemoveTTIKey: true,
    });
  }, [fromScreen, isFocused]);

  return (
    <SimpleTemplate
      headerTitle={appStrings.CASH_MANAGER}
      showCartButton={false}
      RightButtons={Help}
      screenName={screenName}
      testID={prefix}
    >
      <CashManagerExpensesList header={<CashManagerHomeHeaderCard screenName={screenName} />}>
        <LargeButton
          label={texts.ADD_EXPENSE}
          onPress={() => openNewExpense(screenName)}
          iconComponent={<FAIcon icon={iconNames.PLUS} size={20} color={colorBGTextHigh} />}
          buttonTestID={prefix + ADD_EXPENSE_BTN}
        />
      </CashManagerExpensesList>
      <FutureExpenseModal screenName={screenName} onClose={() => setPlansAsked(true)} />
      <LoadingModal
        show={Boolean(isLoading) && isFocused}
        message={texts.UPDATING_MY_CASH}
        onCloseModal={() => navigation.goBack()}
      />
      <CashManagerUpdateCashBottomSheet screenName={screenName} canAsk={arePlansAsked} />
    </SimpleTemplate>
  );
};

export default CashManagerHome;

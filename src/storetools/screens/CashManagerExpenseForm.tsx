import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, Text, type TextInput } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useShared } from '@/core/state/sharedContext';
import { focusField } from '@/platform/device/keyboard';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { AmountInput } from '@/storetools/components/cashManager/AmountInput';
import { CashManagerHeaderRightIcons } from '@/storetools/components/cashManager/CashManagerHeaderRightIcons';
import { CashManagerCategorySelect } from '@/storetools/components/expenseForm/CashManagerCategorySelect';
import { CashManagerDateInput } from '@/storetools/components/expenseForm/CashManagerDateInput';
import { DeleteExpenseModal } from '@/storetools/components/expenseForm/DeleteExpenseModal';
import { useExpenseForm } from '@/storetools/components/expenseForm/useExpenseForm';
import { asksForDetails } from '@/storetools/rules/cashManager/expenseForm';
import { CashManagerContext, fillExpenseForm } from '@/storetools/state/cashManagerContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.CashManager.CashManagerExpenseForm;
const prefix = ids.CASH_MANAGER_ADD_CASH_EXPENSE_PREFIX;
const { TITLE, AMOUNT_INPUT_FIELD, SAVE_EXPENSE_BTN } = ids.CASH_MANAGER_ADD_EXPENSE_SCREEN;

const Amount = () => (
  <AmountInput
    label={appStrings.AMOUNT}
    value={useShared(CashManagerContext, ({ formAmount }) => formAmount) ?? ''}
    onChange={(formAmount) => fillExpenseForm('amount', { formAmount })}
    error={useShared(CashManagerContext, ({ formErrors }) => formErrors?.amount) ?? ''}
    textInputID={prefix + AMOUNT_INPUT_FIELD}
  />
);

const Details = () => {
  const isAsked = useShared(CashManagerContext, ({ formCategory }) => asksForDetails(formCategory));
  const details = useShared(CashManagerContext, ({ formCategoryDetails }) => formCategoryDetails);
  const error = useShared(CashManagerContext, ({ formErrors }) => formErrors?.categoryDetails);
  const isAllThatLacks = useShared(CashManagerContext, ({ formErrors }) => !formErrors?.amount && !formErrors?.date);
  const input = useRef<TextInput>(null);
  // If only the details have an error, focus their field, so that a small phone scrolls to it.
  useEffect(() => {
    if (error && isAllThatLacks) focusField(input.current);
  }, [error, isAllThatLacks]);
  return isAsked ? (
    <ZTTextInput
      ref={input}
      label={appStrings.DETAILS}
      placeholder={texts.DETAILS_HINT}
      value={details ?? ''}
      onChangeText={(formCategoryDetails) => fillExpenseForm('categoryDetails', { formCategoryDetails })}
      error={error ?? ''}
      maxLength={80}
      textInputID={`${prefix}-details`}
    />
  ) : null;
};

/** A form for an expense of today or of a later day. The owner can also change or delete a planned expense here. */
const CashManagerExpenseForm = ({ route: { params }, navigation }: ScreenProps<'CashManagerExpenseForm'>) => {
  const styles = useStyles();
  const isEdit = params.formType === 'edit';
  const { save, remove, isSaving, isDeleting } = useExpenseForm(isEdit, navigation);
  const [isAsking, setAsking] = useState(false);
  const Delete = useCallback(
    () => <CashManagerHeaderRightIcons isShowDeleteButton onDeleteCallBack={() => setAsking(true)} />,
    [],
  );
  return (
    <SimpleTemplate
      headerTitle={isEdit ? texts.EDIT_EXPENSE : texts.ADD_EXPENSE}
      showCartButton={false}
      RightButtons={isEdit ? Delete : undefined}
      screenName={screenName}
      testID={prefix}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.info} {...getID(prefix + TITLE)}>
          {texts.EXPENSE_INFO}
        </Text>
        <Amount />
        <CashManagerDateInput screenName={screenName} />
        <CashManagerCategorySelect screenName={screenName} />
        <Details />
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.SAVE_EXPENSE}
          onPress={save}
          isLoading={isSaving}
          buttonTestID={prefix + SAVE_EXPENSE_BTN}
        />
      </ScreenFoot>
      {isAsking && (
        <DeleteExpenseModal
          isDeleting={isDeleting}
          onYes={() => remove().then(() => setAsking(false))}
          onHideDeleteModal={() => setAsking(false)}
          screenName={screenName}
        />
      )}
    </SimpleTemplate>
  );
};

export default CashManagerExpenseForm;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  info: { ...Typography.regularText, ...TextSize.text, marginBottom: 12, color: theme.textMid },
}));

import { useEffect } from 'react';
import { View } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { TwoButtons } from '@/storetools/components/cashManager/TwoButtons';
import { Dialog } from '@/ui/modals/Dialog';

interface DeleteExpenseModalProps {
  isDeleting: boolean;
  onYes: () => void;
  onHideDeleteModal: () => void;
  screenName: string;
}

/** Asks the owner before an expense is deleted. The pop-up is open as long as the caller renders it. */
export const DeleteExpenseModal = ({ isDeleting, onYes, onHideDeleteModal, screenName }: DeleteExpenseModalProps) => {
  const about = { popup_name: popUpNames.CashManager.CashManagerDeleteExpense, current_screen_name: screenName };
  useEffect(() => {
    view_popup({ parameters: about });
  }, []);
  const press = (button: string, action: () => void) => () => {
    click_popup_button({ parameters: { 'Button Name': button, ...about } });
    action();
  };
  const { DELETE, CANCEL } = ButtonNames.CashManager;
  return (
    <Dialog
      isDark
      onCloseModal={null}
      onRequestClose={onHideDeleteModal}
      title={texts.DELETE_EXPENSE}
      message={texts.NAIS_MO_BA_I_DELETE_ANG_EXPENSE_NA_ITO}
    >
      <View style={styles.answers}>
        <TwoButtons
          filled={{
            label: texts.DELETE,
            onPress: press(DELETE, onYes),
            isLoading: isDeleting,
            buttonTestID: 'delete-expense-yes',
          }}
          outlined={{ label: appStrings.CANCEL, onPress: press(CANCEL, onHideDeleteModal), isDisabled: isDeleting }}
        />
      </View>
    </Dialog>
  );
};

const styles = { answers: { alignSelf: 'stretch', marginTop: 20 } } as const;

import { useState } from 'react';
import { Text } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { timeOnScreen } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { completionTexts as texts } from '@/profile/completionTexts';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface AddGSTINModalProps {
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  screenName: string;
  onAdd: () => void;
  /** Runs if the owner continues the order without a tax number. */
  onPressHide: () => void;
}

/** Asks the owner to add the store's tax number before ordering. */
export const AddGSTINModal = ({ showModal, setShowModal, screenName, onAdd, onPressHide }: AddGSTINModalProps) => {
  const styles = useStyles();
  const [isLastTime, setLastTime] = useState(false);
  useViewPopup(showModal, () => ({
    popup_name: popUpNames.ACCOUNT_CREATED,
    time_spent: timeOnScreen(),
    current_screen_name: screenName,
  }));
  const close = (goOn: () => void) => () => {
    click_popup_button({ parameters: { button_name: ButtonNames.CONTINUE, current_screen_name: screenName } });
    if (isLastTime) keyValueStore.set(storageKeys.SHOW_ADD_GSTIN_POPUP, true);
    setShowModal(false);
    goOn();
  };
  return (
    <Dialog
      isVisible={showModal}
      onCloseModal={() => setShowModal(false)}
      title={texts.CONTINUE_WITHOUT_GSTIN}
      primary={{ label: texts.ADD_GSTIN, onPress: close(onAdd), buttonTestID: 'gstin-add-btn' }}
      secondary={{ label: texts.SKIP_AND_CHECKOUT, onPress: close(onPressHide), buttonTestID: 'gstin-skip-btn' }}
    >
      <Text style={styles.text}>
        {texts.ADD_YOUR_GSTIN_MAY_SAVE} <Text style={styles.place}>{texts.MY_ACCOUNT_DETAILS}</Text>.
      </Text>
      <ZTCheckbox
        data={{ label: texts.DONT_ASK_ME_AGAIN }}
        onChecked={(_, _position, isChecked) => setLastTime(isChecked)}
        textStyles={styles.box}
        ztCheckboxID="gstin-dont-ask"
      />
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  text: {
    ...Typography.regularText,
    ...TextSize.lead,
    marginTop: 4,
    marginBottom: 12,
    textAlign: 'center',
    color: theme.lightBGMid,
  },
  place: { fontFamily: Typography.boldText.fontFamily, color: theme.lightBGHigh },
  box: { fontSize: 13, color: theme.lightBGHigh },
}));

import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate } from '@/core/navigation';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import { IconDisc } from '@/ui/components/IconDisc';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RequirementsSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  screenName: string;
}

export const requirementsPopup = 'Insurance Requirements Popup';

const requirements = [
  { icon: iconNames.CALENDAR, text: texts.REQUIREMENT_AGE },
  { icon: iconNames.ID_CARD, text: texts.REQUIREMENT_ID },
  { icon: iconNames.USER_PLUS, text: texts.REQUIREMENT_BENEFICIARY },
];

/** Shows what an owner needs for the registration. */
export const RequirementsSheet = ({ sheetRef, screenName }: RequirementsSheetProps) => {
  const styles = useStyles();
  const handleModalPositivePress = () => {
    closeBottomSheetByRef(sheetRef);
    click_popup_button({ parameters: { popup_button_type: 'Register', popup_name: requirementsPopup } });
    close_popup({ parameters: { popup_name: requirementsPopup, current_screen_name: screenName } });
    setTTIStartTime({ key: storageKeys.TTI_START_INSURANCE_REGISTRATION });
    triggerBottomSheetViewState(() => navigate('InsuranceStack'), 500);
  };
  return (
    <FittingSheet sheetRef={sheetRef} title={texts.REQUIREMENTS} testID="insurance-requirements">
      {requirements.map(({ icon, text }) => (
        <View key={text} style={styles.row}>
          <IconDisc icon={icon} size={40} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
      <LargeButton
        label={texts.REGISTER}
        onPress={handleModalPositivePress}
        buttonStyles={styles.button}
        buttonTestID="insurance-register-btn"
      />
    </FittingSheet>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  button: { marginTop: 8 },
}));

import type { Ref } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { isSignupAllowed } from '@/auth/state/signInMarks';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { useAuthContext } from '@/core/session';
import { isFirstApp } from '@/education/rules/isFirstApp';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { type BottomSheetRef, closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface NegativeFlowBottomSheetProps {
  bottomSheetRef?: BottomSheetRef;
  /** A press doesn't close the sheet, so `onBtnPress` and `onCancel` have to close it. */
  onBtnPress?: () => void;
  onCancel?: () => void;
  header?: string;
  subHeader?: string;
  buttonLabel?: string;
  popUpName?: string;
  /** The name of the primary button in events. */
  popUpButton?: string;
  testID?: string;
  cancelButtonLabel?: string;
  secondaryButtonTextStyles?: StyleProp<TextStyle>;
  secondaryButtonStyles?: StyleProp<ViewStyle>;
  showCloseButton?: boolean;
  screenName?: string;
}

/**
 * Tells the owner that a number has no account, or that it already has one. If the edition has no sign-up, the sheet
 * has only the header and the cancel button.
 */
export const NegativeFlowBottomSheet = ({
  bottomSheetRef,
  onBtnPress,
  onCancel,
  header = '',
  subHeader = '',
  buttonLabel = '',
  popUpName = '',
  popUpButton = '',
  testID = '',
  cancelButtonLabel = appStrings.CANCEL,
  secondaryButtonTextStyles,
  secondaryButtonStyles,
  showCloseButton = false,
  screenName,
}: NegativeFlowBottomSheetProps) => {
  const styles = useStyles();
  const { firstApp } = useAuthContext();
  const isSignUpOffered = isSignupAllowed();
  const height = isFirstApp(firstApp) ? 240 : 270;
  const parameters = { popup_name: popUpName, current_screen_name: screenName };

  const press = (button_name: string, action?: () => void) => () => {
    click_popup_button({ parameters: { ...parameters, button_name } });
    action?.();
  };

  return (
    <ZTBottomSheet
      ref={bottomSheetRef as Ref<BottomSheet>}
      isDraggable={false}
      hasDraggableIcon={false}
      showCloseButton={showCloseButton}
      maxHeight={isSignUpOffered ? height : 160}
      onBackgroundClose={() => {
        close_popup({ parameters });
        closeBottomSheetByRef(bottomSheetRef, 1500);
      }}
      testID={testID}
    >
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => bottomSheetRef?.current?.setHeight(nativeEvent.layout.height)}
      >
        <View style={styles.texts}>
          <Text style={styles.header}>{header}</Text>
          {isSignUpOffered && <Text style={styles.subHeader}>{subHeader}</Text>}
        </View>
        {isSignUpOffered && (
          <LargeButton
            label={buttonLabel}
            onPress={press(popUpButton, onBtnPress)}
            buttonTestID={`${testID}-primary-btn`}
          />
        )}
        <LargeButton
          isPlain
          label={cancelButtonLabel}
          onPress={press(ButtonNames.CANCEL, onCancel)}
          buttonStyles={secondaryButtonStyles}
          textStyles={secondaryButtonTextStyles}
          buttonTestID={`${testID}-cancel-btn`}
        />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 8 },
  texts: { paddingBottom: 20 },
  header: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  subHeader: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));

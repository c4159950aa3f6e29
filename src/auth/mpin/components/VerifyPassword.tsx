import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { SheetClose } from '@/auth/components/SheetClose';
import { mpinTexts } from '@/auth/mpinTexts';
import { VERIFY_MPIN_PASSWORD_BOTTOM_SHEET } from '@/core/appTexts/security';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { OTPView } from '@/ui/fields/OTPView';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';

interface VerifyPasswordProps {
  sheetRef: RefObject<BottomSheet | null>;
  mPin: readonly string[];
  onClickEditButton?: () => void;
  onPressConfirmMpin?: () => void;
}

/** Shows the digits of the new MPIN, so that the owner can check them before the MPIN is saved. */
export const VerifyPassword = ({ sheetRef, mPin, onClickEditButton, onPressConfirmMpin }: VerifyPasswordProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={392} testID="verify-password-sheet">
      <View style={styles.content}>
        <SheetClose onPress={() => closeBottomSheetByRef(sheetRef)} testID="verify-password-close-btn" />
        <Text style={styles.title}>{VERIFY_MPIN_PASSWORD_BOTTOM_SHEET.TITLE_TEXT}</Text>
        <Text style={styles.note}>{VERIFY_MPIN_PASSWORD_BOTTOM_SHEET.NOTE_TEXT}</Text>
        <OTPView otp={mPin} otpArray={mPin.map((_, place) => place)} mode="mpin" secureTextEntry={false} />
        <View style={styles.buttons}>
          <LargeButton
            label={mpinTexts.CONFIRM_PASSWORD}
            isDisabled={mPin.includes('')}
            onPress={onPressConfirmMpin}
            buttonTestID="verify-password-confirm-btn"
          />
          <LargeButton isPlain label="Edit" onPress={onClickEditButton} buttonTestID="verify-password-edit-btn" />
        </View>
      </View>
    </ZTBottomSheet>
  );
};

const { header, message, container } = customStyles.bottomSheet;
const useStyles = createStyles((theme) => ({
  content: { ...container, paddingHorizontal: 20 },
  title: { ...header(theme), textAlign: 'center' },
  note: { ...message(theme), textAlign: 'center' },
  buttons: { flex: 1, justifyContent: 'flex-end', gap: 4 },
}));

import type { RefObject } from 'react';
import { View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageText } from '@/auth/components/ImageText';
import { SheetClose } from '@/auth/components/SheetClose';
import { REMIND_MPIN_SETUP_BOTTOMSHEET_DATA } from '@/auth/mpin/rules/mpinSetupTexts';
import { iconNames } from '@/contract/names/iconNames';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

interface ConfirmationPasswordProps {
  sheetRef: RefObject<BottomSheet | null>;
  /** True if the MPIN is saved. */
  isConfirm?: boolean;
  /**
   * Why the service has refused the MPIN. If the MPIN is neither saved nor refused, the app doesn't know whether it is
   * saved.
   */
  refusal?: string;
  onClickBack?: () => void;
  onPressTryAgain?: () => void;
}

const messages = REMIND_MPIN_SETUP_BOTTOMSHEET_DATA.confirmationMesgs;

/** Covers the whole screen, and tells the owner whether the new MPIN is saved. */
export const ConfirmationPassword = ({
  sheetRef,
  isConfirm = false,
  refusal,
  onClickBack,
  onPressTryAgain,
}: ConfirmationPasswordProps) => {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const height = useSafeAreaFrame().height - insets.top - insets.bottom;
  const failure = refusal === undefined ? messages.unknownSubTitle : refusal || messages.failedSubTitle;
  const close = () => {
    if (isConfirm) onClickBack?.();
    closeBottomSheetByRef(sheetRef);
  };
  return (
    <ZTBottomSheet
      isBare
      ref={sheetRef}
      maxHeight={height}
      radius={0}
      onBackgroundClose={null}
      onRequestClose={close}
      testID="mpin-result-sheet"
    >
      <View style={styles.content}>
        <SheetClose onPress={close} testID="mpin-result-close-btn" />
        <View style={styles.message}>
          <ImageText
            image={isConfirm ? illustrationNames.SUCCESS : illustrationNames.FAILED}
            heading={isConfirm ? messages.successTitle : messages.failedTitle}
            getDescription={() => (isConfirm ? messages.successSubTitle : failure)}
          />
        </View>
        <Separator marginLeft={0} customStyles={styles.line} />
        <LargeButton
          label={isConfirm ? messages.successButtonLabel : messages.failedButtonLabel}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.arrow.color} />}
          onPress={isConfirm ? onClickBack : onPressTryAgain}
          buttonTestID="mpin-result-btn"
        />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { flex: 1, padding: 20 },
  message: { ...Containers.columnCenterCenter, flex: 1 },
  line: { marginBottom: 14 },
  arrow: { color: theme.colorBGTextHigh },
}));

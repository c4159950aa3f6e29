import type { ReactNode, RefObject } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { DigitBoxes } from '@/auth/components/DigitBoxes';
import type { DigitEntry } from '@/auth/components/useDigitEntry';
import { texts } from '@/auth/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTKeypad } from '@/ui/keypad/ZTKeypad';
import { Loader } from '@/ui/loaders/Loader';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';
import { SheetHeader } from './SheetHeader';

/** The props of all sheets on which owners verify their identity. */
export interface ProofProps {
  /** The parent opens the sheet with this ref. */
  sheetRef: RefObject<BottomSheet | null>;
  /** One of MPIN_SOURCES if the owner is setting a password. A payment has no source. */
  source?: string;
  /** Runs when the owner's identity is verified. */
  onCompleted: () => void;
  onPressBackButton: () => void;
  /** Closes this sheet. After `pause` milliseconds, another sheet opens and lists the verification methods. */
  showVerificationOptionsBottomSheet: (pause: number) => void;
}

interface DigitSheetProps extends Pick<ProofProps, 'sheetRef'> {
  entry: DigitEntry;
  title: string;
  subtitle: ReactNode;
  isMpin?: boolean;
  /**
   * The message that is shown while the app sends the digits. The owner can't close the sheet then, because the digits
   * may release a payment.
   */
  pending: string;
  /** True after the last try. Then the owner can't enter digits any more. */
  isLocked: boolean;
  onClose: () => void;
  onClosed?: () => void;
  /** The test ids of the sheet's parts start with this. */
  testID: string;
  /** The button for a new code, or for a forgotten MPIN. */
  children: ReactNode;
}

const ignore = () => {};

/** The sheet on which the owner enters a code or MPIN, to release a payment or to set a password. */
export const DigitSheet = ({
  sheetRef,
  entry,
  title,
  subtitle,
  isMpin = false,
  pending,
  isLocked,
  onClose,
  onClosed,
  testID,
  children,
}: DigitSheetProps) => {
  const styles = useStyles();
  const isInputLocked = Boolean(pending) || isLocked;
  const close = pending ? undefined : onClose;
  return (
    <ZTBottomSheet
      isBare
      ref={sheetRef}
      maxHeight={sheetHeight}
      onBackgroundClose={null}
      onRequestClose={close ?? ignore}
      onVisibilityUpdateCallback={() => {
        entry.clear();
        onClosed?.();
      }}
      testID={testID}
    >
      <SheetHeader title={title} onClose={close} closeTestID={`${testID}-close-btn`} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.subtitle}>{subtitle}</Text>
        <DigitBoxes
          entry={entry}
          isMpin={isMpin}
          isInputLocked={isInputLocked}
          isBottomsheet
          testID={`${testID}-digit`}
        />
        {pending !== '' && <Loader message={pending} padded={false} containerStyles={styles.loader} />}
        {/* Hidden, not removed, so that the countdown for a new code goes on. */}
        <View style={(pending || isLocked) && styles.hidden}>{children}</View>
      </ScrollView>
      {entry.isFilled && !isInputLocked && (
        <View style={styles.footer}>
          <LargeButton label={texts.VERIFY} onPress={entry.submit} buttonTestID={`${testID}-submit-btn`} />
        </View>
      )}
      <ZTKeypad
        keypadOnScreen
        isBottomsheet
        onKeyPress={isInputLocked ? ignore : entry.onKeyPress}
        testID={`${testID}-key-`}
      />
    </ZTBottomSheet>
  );
};

const sheetHeight = 580;

const useStyles = createStyles((theme) => ({
  scroll: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 8 },
  subtitle: { ...customStyles.bottomSheet.message(theme), paddingBottom: 16, textAlign: 'center' },
  loader: { paddingTop: 20 },
  hidden: { display: 'none' },
  footer: { paddingHorizontal: 20, paddingTop: 8 },
}));

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { AppSign } from '@/ui/components/AppSign';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { ZTKeypad } from '@/ui/keypad/ZTKeypad';
import { Loader } from '@/ui/loaders/Loader';
import { AuthFrame, type AuthFrameProps } from './AuthFrame';
import { DigitBoxes } from './DigitBoxes';
import type { DigitEntry } from './useDigitEntry';
import { useHasSpareHeight } from './useHasSpareHeight';

interface DigitScreenProps extends Omit<AuthFrameProps, 'footer' | 'keypad' | 'testID'> {
  entry: DigitEntry;
  title: string;
  subtitle?: ReactNode;
  /** True for an MPIN, which shows dots in the middle of the screen instead of digits. */
  isMpin?: boolean;
  noteText?: string;
  /**
   * The message that is shown while the app sends the digits. Until it disappears, the owner can't change the digits.
   */
  pending?: string;
  /**
   * The label of the button that sends the digits again after a failure. The first time, the app sends them by itself.
   */
  submitLabel: string;
  /** The test ids of the digits and the keys begin with this text. */
  testID: string;
}

const ignore = () => {};

/**
 * The screen for every code and MPIN. It shows the digits, the keypad and other buttons, such as one for a new code.
 */
export const DigitScreen = ({
  entry,
  title,
  subtitle,
  isMpin = false,
  noteText,
  pending = '',
  submitLabel,
  testID,
  children,
  ...frame
}: DigitScreenProps) => {
  const isRoomy = useHasSpareHeight();
  return (
    <AuthFrame
      {...frame}
      // Ignore the back button while the service checks a code, because a checked code can't be sent again.
      onPressBack={pending ? ignore : frame.onPressBack}
      footer={
        entry.isFilled &&
        !pending && <LargeButton label={submitLabel} onPress={entry.submit} buttonTestID={`${testID}-submit-btn`} />
      }
      keypad={
        <ZTKeypad
          keypadOnScreen
          isBottomsheet
          onKeyPress={pending ? ignore : entry.onKeyPress}
          testID={`${testID}-key-`}
        />
      }
    >
      {isMpin && isRoomy && (
        <View style={styles.sign}>
          <AppSign size={56} />
        </View>
      )}
      <ZTPublicScreenHeader
        title={title}
        subtitle={subtitle}
        titleStyles={isMpin && styles.centred}
        subtitleStyles={isMpin && styles.centred}
      />
      <DigitBoxes entry={entry} isMpin={isMpin} isInputLocked={Boolean(pending)} noteText={noteText} testID={testID} />
      {pending !== '' && <Loader message={pending} />}
      {/* Hidden, not removed, so that the countdown for a new code goes on. */}
      <View style={pending && styles.hidden}>{children}</View>
    </AuthFrame>
  );
};

const styles = {
  sign: { alignItems: 'center', paddingBottom: 20 },
  hidden: { display: 'none' },
  centred: { textAlign: 'center' },
} as const;

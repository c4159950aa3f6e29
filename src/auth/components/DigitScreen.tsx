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
import { useIsRoomy } from './useIsRoomy';

interface DigitScreenProps extends Omit<AuthFrameProps, 'footer' | 'keypad' | 'testID'> {
  entry: DigitEntry;
  title: string;
  subtitle?: ReactNode;
  /** An MPIN: dots in the middle of the screen in place of a code's digits. */
  isMpin?: boolean;
  noteText?: string;
  /** What is being done with the digits; until it has ended they stay as they are. */
  pending?: string;
  /** The button that hands over digits which are still there. Whole digits leave by themselves the first time. */
  submitLabel: string;
  /** Prefix of the ids of digits and keys. */
  testID: string;
}

const ignore = () => {};

/** The screen of every code and MPIN: the digits, what can be done without them, and the keypad. */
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
  const isRoomy = useIsRoomy();
  return (
    <AuthFrame
      {...frame}
      // A code that is being checked is used up: leaving would waste it.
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
      <DigitBoxes entry={entry} isMpin={isMpin} isDeaf={Boolean(pending)} noteText={noteText} testID={testID} />
      {pending !== '' && <Loader message={pending} />}
      {/* Hidden, not taken away: the wait for a new code goes on meanwhile. */}
      <View style={pending && styles.hidden}>{children}</View>
    </AuthFrame>
  );
};

const styles = {
  sign: { alignItems: 'center', paddingBottom: 20 },
  hidden: { display: 'none' },
  centred: { textAlign: 'center' },
} as const;

import type { ReactNode } from 'react';
import { Text, TextInput, type TextInputProps, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { iconNames } from '@/contract/names/iconNames';
import { isNonEnglish } from '@/core/texts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { addDigits, removeLastDigit } from './codeEdits';

export interface OTPViewProps {
  /** The positions in `otp`. A box is drawn for each. */
  otpArray?: readonly number[];
  /** The characters so far. A position that is still empty holds ''. */
  otp?: readonly string[];
  /**
   * Called when digits are typed, pasted, or filled in from a text message. It isn't called for the screen's own
   * keypad.
   */
  setOtp?: (update: (otp: string[]) => string[]) => void;
  keyboardType?: TextInputProps['keyboardType'];
  showSoftInputOnFocus?: boolean;
  secureTextEntry?: boolean;
  isError?: boolean;
  errorText?: string | boolean;
  titleText?: string;
  /** `subheaderText` and `renderSubheaderComponent` are shown only if the app isn't in English. */
  subheaderText?: string;
  renderSubheaderComponent?: () => ReactNode;
  mode?: 'otp' | 'mpin';
  noteText?: string;
  otpTestID?: string;
  isBottomsheet?: boolean;
}

/** The boxes that show the digits of a one-time code or MPIN. */
export const OTPView = ({
  otpArray = [],
  otp = [],
  setOtp,
  keyboardType = 'number-pad',
  showSoftInputOnFocus = false,
  secureTextEntry = true,
  isError = false,
  errorText,
  titleText,
  subheaderText,
  renderSubheaderComponent,
  mode = 'otp',
  noteText,
  otpTestID = '',
  isBottomsheet = false,
}: OTPViewProps) => {
  const styles = useStyles();
  const active = otp.indexOf('');
  const isMpin = mode === 'mpin';
  return (
    <View style={!isBottomsheet && styles.spaceAbove} {...getID(otpTestID)}>
      {titleText ? <Text style={styles.title}>{titleText}</Text> : null}
      {subheaderText && isNonEnglish() ? <Text style={styles.subheader}>{subheaderText}</Text> : null}
      {isNonEnglish() && renderSubheaderComponent?.()}
      <View
        style={[styles.row, isMpin && styles.mpinRow]}
        // Screen readers say each digit that the owner enters by the screen's own keypad.
        accessibilityLiveRegion="polite"
        {...getFullStoryClass()}
      >
        {setOtp && (
          <TextInput
            autoFocus
            value=""
            onChangeText={(typed) => setOtp((code) => addDigits(code, typed))}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && setOtp(removeLastDigit)}
            keyboardType={keyboardType}
            inputMode={showSoftInputOnFocus ? undefined : 'none'}
            autoComplete={isMpin ? 'off' : 'one-time-code'}
            accessibilityLabel={titleText || (isMpin ? uiTexts.MPIN : uiTexts.CODE)}
            style={styles.unseen}
            {...getFullStoryClass()}
          />
        )}
        {otpArray.map((place, index) => (
          <View
            key={place}
            style={[
              styles.box,
              isMpin && styles.mpinBox,
              place === active && styles.activeBox,
              isError && styles.wrongBox,
            ]}
            {...getID(otpTestID && `${otpTestID}-${index}`)}
          >
            {otp[place] ? (
              <Text style={styles.character} maxFontSizeMultiplier={1.5}>
                {secureTextEntry ? '●' : otp[place]}
              </Text>
            ) : (
              place === active && <View style={styles.caret} />
            )}
          </View>
        ))}
      </View>
      {isError && (
        <View style={[styles.error, isMpin && styles.centred]} accessibilityLiveRegion="polite">
          <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={18} color={styles.errorText.color} />
          <Text style={styles.errorText}>{typeof errorText === 'string' ? errorText : ''}</Text>
        </View>
      )}
      {noteText ? <Text style={styles.note}>{noteText}</Text> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  spaceAbove: { paddingTop: 24 },
  title: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  subheader: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  row: { ...Containers.rowCenterCenter, gap: 8 },
  mpinRow: { gap: 16 },
  box: {
    ...Containers.columnCenterCenter,
    flex: 1,
    maxWidth: 56,
    height: 60,
    borderRadius: 12,
    borderWidth: 2,
    // The white boxes need a visible border only on a white page.
    borderColor: theme.surface === theme.colorBGTextHigh ? theme.borderSecondary : theme.colorBGTextHigh,
    backgroundColor: theme.colorBGTextHigh,
  },
  mpinBox: { borderRadius: 16 },
  activeBox: { borderColor: theme.primaryLight },
  wrongBox: { borderColor: theme.negativeBase },
  character: { ...Typography.boldText, fontSize: 22, lineHeight: 30, color: theme.lightBGHigh },
  /** Not fully transparent, because Android offers the code of a text message only for a visible field. */
  unseen: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0.01 },
  caret: { width: 2, height: 24, backgroundColor: theme.primaryBase },
  error: { ...Containers.rowStartCenter, gap: 8, paddingTop: 12 },
  centred: { justifyContent: 'center' },
  errorText: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.errorText },
  note: { ...Typography.regularText, ...TextSize.text, paddingTop: 12, textAlign: 'center', color: theme.textMid },
}));

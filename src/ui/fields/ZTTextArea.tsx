import { type ReactElement, type Ref, useState } from 'react';
import { type StyleProp, Text, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { type FieldCaptions, FieldFrame } from './FieldFrame';
import { fieldText } from './fieldText';
import { useTouched } from './useTouched';

interface ZTTextAreaProps extends FieldCaptions, Omit<TextInputProps, 'onFocus' | 'testID'> {
  ref?: Ref<TextInput>;
  isFocused?: boolean;
  isRequired?: boolean;
  onFocus?: () => void;
  rightLabelComponent?: () => ReactElement | null;
  /** The highest number of characters. The field shows it beside the current number. 0 means no limit. */
  characterLimit?: number;
  numberOfLines?: number;
  textInputStyles?: StyleProp<TextStyle>;
  limitStyles?: StyleProp<TextStyle>;
  textAreaID?: string;
}

const lineHeight = 24;

/** A text field with several lines that counts its characters. */
export const ZTTextArea = ({
  ref,
  value = '',
  label,
  rightLabel,
  bottomLabel,
  containerStyles,
  contentStyles,
  wrapperStyles,
  labelStyles,
  rightLabelStyles,
  bottomLabelStyles,
  rightLabelComponent,
  isFocused = false,
  isRequired = false,
  onFocus,
  onBlur,
  editable = true,
  characterLimit = 1000,
  numberOfLines = 6,
  textInputStyles,
  limitStyles,
  textAreaID,
  placeholder = '',
  placeholderTextColor,
  ...others
}: ZTTextAreaProps) => {
  const styles = useStyles();
  const [hasFocus, setFocus] = useState(false);
  const isInUse = isFocused || hasFocus;
  const isTouched = useTouched(isInUse || Boolean(value));
  return (
    <FieldFrame
      label={label}
      rightLabel={rightLabel}
      bottomLabel={bottomLabel}
      containerStyles={containerStyles}
      contentStyles={contentStyles}
      labelStyles={labelStyles}
      rightLabelStyles={rightLabelStyles}
      bottomLabelStyles={bottomLabelStyles}
      isInUse={isInUse}
      isTouched={isTouched}
      isMissing={isRequired && isTouched && !isInUse && !value}
      wrapperStyles={wrapperStyles}
      rightLabelElement={rightLabelComponent?.()}
      isDisabled={!editable}
      frameID={textAreaID}
    >
      <TextInput
        ref={ref}
        multiline
        value={value}
        accessibilityLabel={label || placeholder}
        placeholder={placeholder}
        placeholderTextColor={editable ? (placeholderTextColor ?? styles.placeholder.color) : styles.disabled.color}
        selectionColor={styles.cursor.color}
        cursorColor={styles.cursor.color}
        underlineColorAndroid="transparent"
        autoCorrect={false}
        returnKeyType="done"
        maxLength={characterLimit || undefined}
        editable={editable}
        onFocus={() => {
          setFocus(true);
          onFocus?.();
        }}
        onBlur={(event) => {
          setFocus(false);
          onBlur?.(event);
        }}
        style={[
          styles.text,
          styles.input,
          { height: numberOfLines * lineHeight + 32 },
          !editable && styles.disabled,
          textInputStyles,
        ]}
        {...others}
      />
      {characterLimit && editable ? (
        <Text style={[styles.limit, limitStyles]}>
          {value.length} / {characterLimit}
        </Text>
      ) : null}
    </FieldFrame>
  );
};

const useStyles = createStyles((theme) => ({
  ...fieldText(theme),
  input: { flex: 1, paddingVertical: 16, lineHeight, textAlignVertical: 'top' },
  limit: {
    ...Typography.regularText,
    position: 'absolute',
    right: -6,
    bottom: 3,
    fontSize: 11,
    color: theme.lightBGLow,
  },
}));

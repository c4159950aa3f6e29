import { type ComponentType, useState } from 'react';
import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { type FieldCaptions, FieldFrame } from './FieldFrame';
import { fieldText } from './fieldText';
import { useTouched } from './useTouched';

interface ZTFakeTextInputProps extends FieldCaptions {
  value?: string;
  placeholder?: string;
  placeholderTextColor?: ColorValue;
  rightLabelComponent?: ComponentType;
  isFocused?: boolean;
  isRequired?: boolean;
  error?: string;
  onPress?: () => void;
  isDisabled?: boolean;
  /** Despite its name, this makes the field ignore presses. The field doesn't look disabled. */
  ebitable?: boolean;
  leftComponent?: ComponentType<{ isFocused: boolean }>;
  rightComponent?: ComponentType<{ isFocused: boolean }>;
  pointerEvents?: ViewStyle['pointerEvents'];
  inputStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  fakeTextInputId?: string;
  isFSMasked?: boolean;
}

/** Looks like a text field, but opens something else, such as a date picker, a list or a sheet. */
export const ZTFakeTextInput = ({
  value = '',
  placeholder = '',
  placeholderTextColor,
  rightLabelComponent: RightLabel,
  isFocused = false,
  isRequired = false,
  error,
  onPress,
  isDisabled = false,
  ebitable = false,
  leftComponent: Left,
  rightComponent: Right,
  pointerEvents,
  inputStyles,
  textStyles,
  fakeTextInputId = '',
  isFSMasked = false,
  ...captions
}: ZTFakeTextInputProps) => {
  const styles = useStyles();
  const [wasPressed, setPressed] = useState(false);
  const isTouched = useTouched(wasPressed || isFocused || Boolean(value));
  return (
    <FieldFrame
      {...captions}
      error={error}
      isTouched={isTouched}
      isDisabled={isDisabled}
      pointerEvents={pointerEvents}
      isInUse={isFocused}
      isMissing={isRequired && isTouched && !isFocused && !value}
      rightLabelElement={RightLabel && <RightLabel />}
      onPress={() => {
        setPressed(true);
        onPress?.();
      }}
      isPressDisabled={isDisabled || ebitable}
      pressLabel={[captions.label, value || placeholder].filter(Boolean).join(', ')}
      frameID={fakeTextInputId + testIdSuffixes.ZT_FAKE_TEXT_INPUT.SELECT_INPUT}
    >
      {Left && <Left isFocused={isFocused} />}
      <View style={[styles.holder, inputStyles]}>
        <Text
          numberOfLines={1}
          style={[
            styles.text,
            styles.line,
            textStyles,
            !value && { color: placeholderTextColor ?? styles.placeholder.color },
            isDisabled && styles.disabled,
          ]}
          {...getFullStoryClass(isFSMasked)}
        >
          {value || placeholder}
        </Text>
      </View>
      {Right && <Right isFocused={isFocused} />}
    </FieldFrame>
  );
};

const useStyles = createStyles((theme) => ({
  ...fieldText(theme),
  holder: { flex: 1, paddingVertical: 16 },
  line: { lineHeight: 24 },
}));

import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { signInTexts as texts } from '@/auth/signInTexts';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';
import { SigninOption } from './SigninOption';

interface UserNameInputViewProps {
  username: string;
  password: string;
  onInputUsernameChange: (text: string) => void;
  onInputPasswordChange: (text: string) => void;
  error?: string;
  textInputID?: string;
  isEditable?: boolean;
  onSubmit?: () => void;
  onPressLoginViaOTP?: () => void;
}

export const UserNameInputView = ({
  username,
  password,
  onInputUsernameChange,
  onInputPasswordChange,
  error,
  textInputID = '',
  isEditable = true,
  onSubmit,
  onPressLoginViaOTP,
}: UserNameInputViewProps) => {
  const theme = useTheme();
  const passwordField = useRef<TextInput>(null);
  const [isPasswordShown, setPasswordShown] = useState(false);
  const common = { maxLength: 20, isRequired: true, hasClearButton: true, isFSMasked: true, editable: isEditable };
  const plain = { autoCapitalize: 'none', autoCorrect: false, textInputID } as const;
  return (
    <View>
      <ZTTextInput
        {...common}
        {...plain}
        label={texts.USER_NAME}
        placeholder={texts.USER_NAME_SAMPLE}
        value={username}
        onChangeText={onInputUsernameChange}
        onClearText={() => onInputUsernameChange('')}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        autoFocus
      />
      <ZTTextInput
        {...common}
        {...plain}
        ref={passwordField}
        label={texts.PASSWORD}
        placeholder={texts.PASSWORD_SAMPLE}
        value={password}
        onChangeText={onInputPasswordChange}
        onClearText={() => onInputPasswordChange('')}
        autoComplete="current-password"
        secureTextEntry={!isPasswordShown}
        returnKeyType="done"
        submitBehavior="submit"
        onSubmitEditing={onSubmit}
        error={error}
        leftComponent={() => (
          <TouchableOpacity
            hitSlop={14}
            onPress={() => setPasswordShown(!isPasswordShown)}
            accessibilityRole="button"
            accessibilityLabel={isPasswordShown ? texts.HIDE_PASSWORD : texts.SHOW_PASSWORD}
          >
            <FAIcon icon={isPasswordShown ? iconNames.EYE : iconNames.EYE_SLASH} size={20} color={theme.lightBGLow} />
          </TouchableOpacity>
        )}
      />
      <SigninOption lable={texts.LOGIN_VIA_OTP} onPress={onPressLoginViaOTP} />
    </View>
  );
};

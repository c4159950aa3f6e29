import type { TextStyle, ViewStyle } from 'react-native';
import type { Palette } from '@/ui/theme/palette';
import { bonusCoins } from './bonusCoins';
import { Colors } from './colors';
import { Containers } from './containers';
import { Spacing } from './spacing';
import { TextSize, Typography } from './typography';

interface Dressed<S> {
  appTheme: Palette;
  customStyles?: S;
}

const button: ViewStyle = {
  ...Containers.rowCenterCenter,
  gap: Spacing.smaller,
  minHeight: 52,
  paddingVertical: Spacing.smaller,
  borderRadius: 10,
  paddingHorizontal: Spacing.largerBase,
};
const buttonLabel: TextStyle = {
  ...Typography.boldText,
  flexShrink: 1,
  fontSize: 16,
  lineHeight: 24,
  textAlign: 'center',
};
const smallButton: ViewStyle = { ...button, minHeight: 44, alignSelf: 'center' };
const smallButtonLabel: TextStyle = { ...buttonLabel, fontSize: 14, lineHeight: 20 };

/** The white box of a field. Its border is stronger if the owner still has to fill the field. */
const fieldBox = (theme: Palette, isFocused = false, isRequired = false, hasValue = false): ViewStyle => ({
  ...Containers.rowStartCenter,
  minHeight: 60,
  borderRadius: 16,
  borderWidth: 2,
  borderColor: isFocused ? theme.primaryLight : isRequired && !hasValue ? theme.borderSecondary : theme.borderPrimary,
  paddingHorizontal: Spacing.largerBase,
  backgroundColor: theme.colorBGTextHigh,
});
const fieldText = (theme: Palette, _isFocused = false, _isRequired = false, hasValue = true): TextStyle => ({
  ...Typography.mediumText,
  flex: 1,
  fontSize: 15,
  color: hasValue ? theme.lightBGHigh : Colors.inputPlaceholder,
});
const fieldHint: TextStyle = { ...Typography.regularText, ...TextSize.note, paddingTop: Spacing.smallest };

/** Styles that many screens share. Callers can override the styles of buttons and dialogs. */
export const customStyles = {
  textInput: {
    textInputBox: fieldBox,
    inputText: fieldText,
    bottomLabel: (theme: Palette, isFocused = false, isRequired = false, hasValue = true): TextStyle => ({
      ...fieldHint,
      color: isFocused ? theme.textMid : isRequired && !hasValue ? theme.errorText : theme.textLow,
    }),
    singupTextInputBox: fieldBox,
    singupInputText: fieldText,
    textnNewInputBox: fieldBox,
    inputNewText: fieldText,
    bottomLabelStyles: (theme: Palette): TextStyle => ({ ...fieldHint, color: theme.textLow }),
  },
  largeButton: {
    buttonStyles: ({ appTheme, customStyles }: Dressed<ViewStyle>): ViewStyle => ({
      ...button,
      backgroundColor: appTheme.primaryBase,
      ...customStyles,
    }),
    textStyles: ({ appTheme, customStyles }: Dressed<TextStyle>): TextStyle => ({
      ...buttonLabel,
      color: appTheme.colorBGTextHigh,
      ...customStyles,
    }),
  },
  largeButtonBorder: {
    button: ({ appTheme, customStyles }: Dressed<ViewStyle>): ViewStyle => ({
      ...button,
      borderWidth: 2,
      borderColor: appTheme.primaryBase,
      ...customStyles,
    }),
    buttonText: ({ appTheme, customStyles }: Dressed<TextStyle>): TextStyle => ({
      ...buttonLabel,
      color: appTheme.primaryBase,
      ...customStyles,
    }),
  },
  smallOrangeButton: {
    buttonStyles: ({ appTheme, customStyles }: Dressed<ViewStyle>): ViewStyle => ({
      ...smallButton,
      backgroundColor: appTheme.primaryBase,
      ...customStyles,
    }),
    textStyles: ({ appTheme, customStyles }: Dressed<TextStyle>): TextStyle => ({
      ...smallButtonLabel,
      color: appTheme.colorBGTextHigh,
      ...customStyles,
    }),
  },
  ztDialog: {
    container: ({ appTheme, containerStyles }: { appTheme: Palette; containerStyles?: ViewStyle }): ViewStyle => ({
      ...Containers.columnStartCenter,
      width: '100%',
      maxWidth: 420,
      borderRadius: 12,
      paddingHorizontal: Spacing.large,
      backgroundColor: appTheme.colorBGTextHigh,
      ...containerStyles,
    }),
    title: ({
      appTheme,
      titleStyles,
      hasLogo = true,
    }: {
      appTheme: Palette;
      titleStyles?: TextStyle;
      hasLogo?: boolean;
    }): TextStyle => ({
      ...Typography.boldText,
      ...TextSize.title,
      width: '100%',
      textAlign: 'center',
      marginTop: hasLogo ? 22 : 32,
      color: appTheme.lightBGHigh,
      ...titleStyles,
    }),
    subtitle: ({ appTheme, subtitleStyles }: { appTheme: Palette; subtitleStyles?: TextStyle }): TextStyle => ({
      ...Typography.regularText,
      ...TextSize.lead,
      width: '100%',
      textAlign: 'center',
      color: appTheme.lightBGHigh,
      marginBottom: 24,
      paddingHorizontal: 4,
      ...subtitleStyles,
    }),
    buttonContainer: ({
      isVerticalButtons = false,
      buttonContainerStyles,
    }: {
      isVerticalButtons?: boolean;
      buttonContainerStyles?: ViewStyle;
    }): ViewStyle => ({
      width: '80%',
      marginBottom: 24,
      ...(isVerticalButtons ? { flexDirection: 'column' } : { flexDirection: 'row', justifyContent: 'space-between' }),
      ...buttonContainerStyles,
    }),
    logo: ({ logoStyles }: { logoStyles?: ViewStyle } = {}): ViewStyle => ({
      alignSelf: 'center',
      marginTop: 32,
      ...logoStyles,
    }),
  },
  bottomSheet: {
    container: { flex: 1, padding: Spacing.sectionPaddingHorizontal } as ViewStyle,
    header: (theme: Palette): TextStyle => ({ ...Typography.boldText, ...TextSize.title, color: theme.textHigh }),
    message: (theme: Palette): TextStyle => ({ ...Typography.regularText, ...TextSize.text, color: theme.textMid }),
    primaryBtn: (theme: Palette): ViewStyle => ({ ...button, backgroundColor: theme.primaryBase }),
    secondaryBtn: (theme: Palette): ViewStyle => ({ ...button, backgroundColor: theme.surface }),
    btnLabel: (theme: Palette, isPrimary: boolean): TextStyle => ({
      ...buttonLabel,
      color: isPrimary ? theme.colorBGTextHigh : theme.primaryBase,
    }),
  },
  heroTitle: {
    title: (theme: Palette): TextStyle => ({
      ...Typography.boldText,
      fontSize: 24,
      color: theme.textHigh,
      lineHeight: 34,
      letterSpacing: 1,
      paddingTop: 8,
      paddingLeft: 24,
      backgroundColor: theme.surface,
    }),
    leftIcon: (theme: Palette): ViewStyle => ({
      paddingLeft: Spacing.sectionPaddingHorizontal,
      backgroundColor: theme.surface,
    }),
  },
  textStyles: {
    highPriorityText: (theme: Palette, extra?: TextStyle): TextStyle => ({
      ...Typography.boldText,
      ...TextSize.header,
      color: theme.textHigh,
      ...extra,
    }),
  },
  bonusCoins,
};

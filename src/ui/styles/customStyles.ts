import type { TextStyle, ViewStyle } from 'react-native';
import type { Palette } from '@/ui/theme/palette';
import { bonusCoins } from './bonusCoins';
import { Colors } from './colors';
import { Containers } from './containers';
import { Pixel } from './pixel';
import { Spacing } from './spacing';
import { Typography } from './typography';

interface Dressed<S> {
  appTheme: Palette;
  customStyles?: S;
}

const button: ViewStyle = {
  ...Containers.rowCenterCenter,
  gap: Pixel(Spacing.smaller),
  minHeight: Pixel(52),
  paddingVertical: Pixel(Spacing.smaller),
  borderRadius: Pixel(10),
  paddingHorizontal: Pixel(Spacing.largerBase),
};
const buttonLabel: TextStyle = {
  ...Typography.boldText,
  flexShrink: 1,
  fontSize: Pixel(16),
  lineHeight: Pixel(24),
  textAlign: 'center',
};
const smallButton: ViewStyle = { ...button, minHeight: Pixel(44), alignSelf: 'center' };
const smallButtonLabel: TextStyle = { ...buttonLabel, fontSize: Pixel(14), lineHeight: Pixel(20) };

/** A field's box is paper; one that still waits for a value it needs has the stronger edge. */
const fieldBox = (theme: Palette, isFocused = false, isRequired = false, hasValue = false): ViewStyle => ({
  ...Containers.rowStartCenter,
  minHeight: Pixel(60),
  borderRadius: Pixel(16),
  borderWidth: 2,
  borderColor: isFocused ? theme.primaryLight : isRequired && !hasValue ? theme.borderSecondary : theme.borderPrimary,
  paddingHorizontal: Pixel(Spacing.largerBase),
  backgroundColor: theme.colorBGTextHigh,
});
const fieldText = (theme: Palette, _isFocused = false, _isRequired = false, hasValue = true): TextStyle => ({
  ...Typography.mediumText,
  flex: 1,
  fontSize: Pixel(15),
  color: hasValue ? theme.lightBGHigh : Colors.inputPlaceholder,
});
const fieldHint: TextStyle = {
  ...Typography.regularText,
  fontSize: Pixel(11),
  lineHeight: Pixel(16),
  paddingTop: Pixel(Spacing.smallest),
};

/** Styles that many screens share. Each builder gives a new record; what the caller adds comes last. */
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
      maxWidth: Pixel(420),
      borderRadius: Pixel(12),
      paddingHorizontal: Pixel(Spacing.large),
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
      width: '100%',
      textAlign: 'center',
      marginTop: Pixel(hasLogo ? 22 : 32),
      fontSize: Pixel(17),
      lineHeight: Pixel(28),
      color: appTheme.lightBGHigh,
      ...titleStyles,
    }),
    subtitle: ({ appTheme, subtitleStyles }: { appTheme: Palette; subtitleStyles?: TextStyle }): TextStyle => ({
      ...Typography.regularText,
      width: '100%',
      textAlign: 'center',
      fontSize: Pixel(15),
      lineHeight: Pixel(24),
      color: appTheme.lightBGHigh,
      marginBottom: Pixel(24),
      paddingHorizontal: Pixel(4),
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
      marginBottom: Pixel(24),
      ...(isVerticalButtons ? { flexDirection: 'column' } : { flexDirection: 'row', justifyContent: 'space-between' }),
      ...buttonContainerStyles,
    }),
    logo: ({ logoStyles }: { logoStyles?: ViewStyle } = {}): ViewStyle => ({
      alignSelf: 'center',
      marginTop: Pixel(32),
      ...logoStyles,
    }),
  },
  bottomSheet: {
    container: { flex: 1, padding: Pixel(Spacing.sectionPaddingHorizontal) } as ViewStyle,
    header: (theme: Palette): TextStyle => ({
      ...Typography.boldText,
      fontSize: Pixel(17),
      lineHeight: Pixel(28),
      color: theme.textHigh,
    }),
    message: (theme: Palette): TextStyle => ({
      ...Typography.regularText,
      fontSize: Pixel(13),
      lineHeight: Pixel(22),
      color: theme.textMid,
    }),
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
      fontSize: Pixel(24),
      color: theme.textHigh,
      lineHeight: Pixel(34),
      letterSpacing: Pixel(1),
      paddingTop: Pixel(8),
      paddingLeft: Pixel(24),
      backgroundColor: theme.surface,
    }),
    leftIcon: (theme: Palette): ViewStyle => ({
      paddingLeft: Pixel(Spacing.sectionPaddingHorizontal),
      backgroundColor: theme.surface,
    }),
  },
  textStyles: {
    highPriorityText: (theme: Palette, extra?: TextStyle): TextStyle => ({
      ...Typography.boldText,
      fontSize: Pixel(20),
      lineHeight: Pixel(32),
      color: theme.textHigh,
      ...extra,
    }),
  },
  bonusCoins,
};

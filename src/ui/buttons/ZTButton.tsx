import { type ComponentType, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableOpacity, type TouchableOpacityProps } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { LoadingDots } from '@/ui/loaders/LoadingDots';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { isLight, useTheme } from '@/ui/theme/themeContext';

type Slot = ComponentType | ReactElement | null | false;

export interface ZTButtonProps extends Omit<TouchableOpacityProps, 'style' | 'disabled'> {
  onPress?: () => void;
  buttonStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  label?: ReactNode;
  /** The label grows with the phone's text size, but at most by this factor. Set it for a button that can't grow. */
  maxFontSizeMultiplier?: number;
  icon?: ImageSourcePropType | '';
  iconStyles?: StyleProp<ImageStyle>;
  iconComponent?: Slot;
  rightIcon?: ImageSourcePropType | '';
  rightIconStyles?: StyleProp<ImageStyle>;
  rightIconComponent?: Slot;
  isDisabled?: boolean;
  isLoading?: boolean;
  isVisible?: boolean;
  /** Prefix of the ids of the button and its parts. */
  buttonTestID?: string;
  children?: ReactNode;
}

const { IMG, LABEL, RIGHT_ICON_IMG } = testIdSuffixes.ZT_BUTTON;
const draw = (Part?: Slot, color?: string) => {
  if (!Part) return Part;
  if (!isValidElement(Part)) return <Part />;
  const icon = Part as ReactElement<{ color?: string }>;
  return color && icon.props.color ? cloneElement(icon, { color }) : icon;
};

/** The app's standard button. The caller gives its style, often with `customStyles.largeButton`. */
export const ZTButton = ({
  onPress,
  buttonStyles,
  textStyles,
  label,
  maxFontSizeMultiplier,
  icon,
  iconStyles,
  iconComponent,
  rightIcon,
  rightIconStyles,
  rightIconComponent,
  isDisabled = false,
  isLoading = false,
  isVisible = true,
  activeOpacity = 0.8,
  buttonTestID = '',
  children,
  ...others
}: ZTButtonProps) => {
  const theme = useTheme();
  if (!isVisible) return null;
  const { backgroundColor, borderColor, borderRadius } = StyleSheet.flatten(buttonStyles) ?? {};
  if (isLoading) {
    // An orange button gets an orange border while it loads. Without it, the button would disappear on a dark screen.
    const edge = backgroundColor === theme.primaryBase && {
      borderWidth: 2,
      borderColor: backgroundColor,
      borderRadius,
    };
    return (
      <View
        accessible
        accessibilityLabel={typeof label === 'string' ? label : undefined}
        aria-busy
        aria-disabled
        style={[buttonStyles, { backgroundColor: theme.primaryBG2Color }]}
      >
        {/* The label is invisible while the button loads, but it keeps the button's size. */}
        {label ? (
          <Text style={[textStyles, styles.unseen]} maxFontSizeMultiplier={maxFontSizeMultiplier}>
            {label}
          </Text>
        ) : null}
        <View style={[StyleSheet.absoluteFill, styles.dots, edge]}>
          <LoadingDots />
        </View>
      </View>
    );
  }
  // A disabled orange button turns grey, because a pale orange button still looks active.
  const isGrey = isDisabled && [backgroundColor, borderColor].includes(theme.primaryBase);
  const paleGrey = `${theme.textDisabled}33`;
  const grey = isGrey ? (isLight(theme) ? theme.textLow : theme.textDisabled) : undefined;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-disabled={isDisabled}
      style={[
        { opacity: isDisabled && !isGrey ? 0.5 : 1 },
        buttonStyles,
        isGrey && { borderColor: paleGrey, backgroundColor: backgroundColor && paleGrey },
      ]}
      onPress={onPress}
      disabled={isDisabled}
      activeOpacity={activeOpacity}
      {...others}
      {...getID(buttonTestID)}
    >
      {icon ? (
        <ZTImage
          source={icon}
          imageFile=""
          customStyles={iconStyles}
          resizeMode="contain"
          testID={buttonTestID + IMG}
        />
      ) : null}
      {draw(iconComponent, grey)}
      {label ? (
        <Text
          style={[textStyles, grey && { color: grey }]}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          {...getID(buttonTestID + LABEL)}
        >
          {label}
        </Text>
      ) : null}
      {rightIcon ? (
        <ZTImage
          source={rightIcon}
          imageFile=""
          customStyles={rightIconStyles}
          testID={buttonTestID + RIGHT_ICON_IMG}
        />
      ) : null}
      {draw(rightIconComponent, grey)}
      {children}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  dots: { alignItems: 'center', justifyContent: 'center' },
});

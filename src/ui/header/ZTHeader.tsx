import type { ReactNode } from 'react';
import { Animated, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { useGoBack } from '@/core/useGoBack';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { useBackPress } from '@/ui/hooks/useBackHandler';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { titleGrowth } from './fitTitle';
import { IconWithWord, wordOf } from './IconWithWord';

type AnimatedStyle<S> = Animated.WithAnimatedValue<StyleProp<S>>;

interface ZTHeaderProps {
  text?: string;
  /** By default, a long title takes up to two lines. */
  numberOfLines?: number;
  /** True if "back" leaves the screen. This applies to the header's back button and to the phone's. */
  isGoBackAllowed?: boolean;
  /**
   * Called after the back button has closed the screen. If `isGoBackAllowed` is false, the screen stays open and only
   * this is called.
   */
  onLeftIconPress?: () => void;
  showLeftIcon?: boolean;
  faIconLeft?: IconReference;
  customLeftComponent?: () => ReactNode;
  leftComponentStyles?: StyleProp<ViewStyle>;
  onRightIconPress?: () => void;
  showRightIcon?: boolean;
  faIconRight?: IconReference;
  customRightComponent?: () => ReactNode;
  rightComponentStyles?: StyleProp<ViewStyle>;
  customMidTextComponent?: () => ReactNode;
  customHeaderStyles?: AnimatedStyle<ViewStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  textStyles?: AnimatedStyle<TextStyle>;
  /** The back button's name in analytics events. */
  backButtonName?: string;
  testID?: string;
}

const { HEADER, VIEW_GROUP, ANIMATED_TEXT, LEFT_ICON_BTN } = testIdSuffixes.ZT_HEADER;

/**
 * The bar at the top of a screen. It also handles the phone's back button, even if the bar itself has no such button.
 */
export const ZTHeader = ({
  text = '',
  numberOfLines = 2,
  isGoBackAllowed = true,
  onLeftIconPress,
  showLeftIcon = true,
  faIconLeft = iconNames.ARROW_LEFT,
  customLeftComponent,
  leftComponentStyles,
  onRightIconPress,
  showRightIcon = true,
  faIconRight = iconNames.CART_SHOPPING,
  customRightComponent,
  rightComponentStyles,
  customMidTextComponent,
  customHeaderStyles,
  textContainerStyles,
  textStyles,
  backButtonName = '',
  testID = '',
}: ZTHeaderProps) => {
  const styles = useStyles();
  const goBack = useGoBack();
  const leave = () => {
    click_button({
      parameters: {
        'button name': backButtonName || ButtonNames.NAVIGATE_BACK,
        current_screen_name: screenHistory().currentScreen,
      },
    });
    const isFirstScreen = isGoBackAllowed && !goBack();
    onLeftIconPress?.();
    // On the first screen without `onLeftIconPress`, return false, so that the phone's back button leaves the app.
    return !isFirstScreen || Boolean(onLeftIconPress);
  };
  useBackPress(leave);

  const iconButton = (
    icon: IconReference,
    word: string,
    onPress: (() => void) | undefined,
    style: StyleProp<ViewStyle>,
  ) => (
    <TouchableOpacity
      style={[styles.button, style]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={word}
      {...getID(testID + LEFT_ICON_BTN)}
    >
      <IconWithWord icon={icon} word={word} color={styles.icon.color} />
    </TouchableOpacity>
  );

  return (
    <Animated.View style={[styles.bar, customHeaderStyles]} {...getID(testID + HEADER)}>
      {customLeftComponent?.() ??
        (showLeftIcon && iconButton(faIconLeft, wordOf(faIconLeft), leave, [styles.left, leftComponentStyles]))}
      <Animated.View style={[styles.middle, textContainerStyles]} {...getID(testID + VIEW_GROUP)}>
        {text ? (
          <Animated.Text
            style={[styles.title, textStyles]}
            numberOfLines={numberOfLines}
            maxFontSizeMultiplier={titleGrowth}
            accessibilityRole="header"
            {...getID(testID + ANIMATED_TEXT)}
          >
            {text}
          </Animated.Text>
        ) : null}
        {customMidTextComponent?.()}
      </Animated.View>
      {customRightComponent?.() ??
        (showRightIcon &&
          iconButton(faIconRight, uiTexts.CART, onRightIconPress, [styles.right, rightComponentStyles]))}
    </Animated.View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { ...Containers.rowStartCenter, width: '100%', height: 70, padding: 15 },
  button: { width: 56, height: 50, justifyContent: 'center' },
  left: { marginLeft: -15 },
  right: { marginRight: -15 },
  icon: { color: theme.primaryBase },
  middle: { flex: 1, ...Containers.columnCenterCenter },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 24, color: theme.textHigh },
}));

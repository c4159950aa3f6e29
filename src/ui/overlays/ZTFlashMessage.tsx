import { useEffect, useMemo } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { SMALL_ICON_HIT_SLOP } from '@/contract/layout';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { lineLimit } from '@/ui/styles/dimensions';
import { easing, useNativeDriver } from '@/ui/styles/motion';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { FLASH_MESSAGE_TYPES } from './flashMessageTypes';

interface ZTFlashMessageProps {
  title: string;
  message?: string;
  show: boolean;
  /**
   * Called by the close button, or when the message has been shown long enough. The caller then has to set `show` to
   * false.
   */
  onClose: () => void;
  /** The `name` of one of the `FLASH_MESSAGE_TYPES`. */
  type?: string;
  numberOfLines?: number;
  autoClose?: boolean;
  delay?: number;
  /** The position of the message in its parent. If this is set, the message may cover other content of the parent. */
  containerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/**
 * A banner that reports a success or a failure. Put it between the content and the buttons of a screen. With
 * `autoClose`, it covers the end of the content until it closes.
 */
export const ZTFlashMessage = ({
  title,
  message,
  show,
  onClose,
  type = FLASH_MESSAGE_TYPES.SUCCESS.name,
  numberOfLines = 1,
  autoClose = false,
  delay = 5000,
  containerStyle,
  leftContainerStyle,
  testId,
}: ZTFlashMessageProps) => {
  const theme = useTheme();
  const shown = useMemo(() => new Animated.Value(0), []);
  const close = useEffectEvent(() => onClose());
  useEffect(() => {
    Animated.timing(shown, { toValue: show ? 1 : 0, duration: 500, easing, useNativeDriver }).start();
  }, [show, shown]);
  useEffect(() => {
    if (!show || !autoClose) return;
    const closing = setTimeout(close, delay);
    return () => clearTimeout(closing);
  }, [show, autoClose, delay]);
  if (!show) return null;

  const kinds: Readonly<Record<string, (typeof FLASH_MESSAGE_TYPES)[keyof typeof FLASH_MESSAGE_TYPES]>> =
    FLASH_MESSAGE_TYPES;
  const { icon, textColor, bgColor } = kinds[type] ?? FLASH_MESSAGE_TYPES.SUCCESS;
  const color = theme[textColor];
  const isPlaced = !isEmpty(StyleSheet.flatten(containerStyle));
  const ownPlace = autoClose ? styles.above : styles.between;
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [30, 0] });
  return (
    <View style={isPlaced ? [styles.over, containerStyle] : ownPlace}>
      <Animated.View
        style={{ opacity: shown, transform: [{ translateY: rise }] }}
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        {...getID(testId)}
      >
        <View style={[styles.banner, { backgroundColor: theme[bgColor] }]}>
          <View style={[styles.left, leftContainerStyle]}>
            <FAIcon icon={icon} size={20} color={color} />
            <View style={styles.texts}>
              <Text style={[styles.title, { color }]} numberOfLines={lineLimit(numberOfLines)}>
                {title}
              </Text>
              {message ? <Text style={[styles.message, { color }]}>{message}</Text> : null}
            </View>
          </View>
          <ZTButton
            buttonStyles={styles.close}
            hitSlop={SMALL_ICON_HIT_SLOP}
            onPress={onClose}
            iconComponent={<FAIcon icon={iconNames.XMARK} size={20} color={color} />}
            accessibilityLabel={appStrings.CLOSE}
            buttonTestID="flash-message-close-btn"
          />
        </View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  over: { position: 'absolute', left: 0, right: 0, marginHorizontal: 24 },
  // This box has no height, so the banner appears above it and doesn't move the content.
  above: { height: 0, justifyContent: 'flex-end', top: -10, marginHorizontal: 24 },
  between: { marginVertical: 8, marginHorizontal: 14 },
  banner: { flexDirection: 'row', alignItems: 'center', width: '100%', padding: 12, borderRadius: 8 },
  left: { ...Containers.rowStartCenter, flex: 1 },
  texts: { flexShrink: 1, paddingHorizontal: 10 },
  title: { ...Typography.semiBoldText, ...TextSize.row },
  message: { ...Typography.mediumText, ...TextSize.note },
  close: { marginRight: 3 },
});

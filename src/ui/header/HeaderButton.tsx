import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, Text, type ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { sections } from '@/contract/names/analyticsNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { headerButtons } from './headerButtons';
import { MessageCount } from './MessageCount';

interface HeaderButtonProps {
  label?: string;
  iconComponent?: () => ReactNode;
  /** Despite its name, this is the colour of the label. `iconComponent` has its own colour. */
  iconColor?: ColorValue;
  onPress?: () => void;
  /** The button's name in analytics events. */
  buttonName?: string;
  containerStyles?: StyleProp<ViewStyle>;
  headerButtonId?: string;
  suffixheaderButtonId?: string;
}

/** An icon above a word, such as "Updates" with the number of unread messages. */
export const HeaderButton = ({
  label = '',
  iconComponent,
  iconColor,
  onPress,
  buttonName = '',
  containerStyles,
  headerButtonId = '',
  suffixheaderButtonId = '',
}: HeaderButtonProps) => {
  const theme = useTheme();
  const press = () => {
    click_button({
      parameters: {
        button_name: buttonName,
        current_screen_name: screenHistory().currentScreen,
        section: sections.TOP_NAVIGATION,
      },
    });
    onPress?.();
  };
  return (
    <TouchableOpacity
      style={[styles.button, containerStyles, styles.width]}
      onPress={press}
      accessibilityRole="button"
      {...getID(headerButtonId + suffixheaderButtonId)}
    >
      {iconComponent?.()}
      <Text
        style={[styles.label, { color: iconColor || theme.primaryBase }]}
        maxFontSizeMultiplier={1.2}
        numberOfLines={1}
      >
        {label}
      </Text>
      {label === headerButtons.updates && <MessageCount containerStyles={styles.badge} />}
    </TouchableOpacity>
  );
};

const styles = {
  button: { ...Containers.columnCenterCenter, minHeight: 44 },
  width: { width: 60 },
  label: {
    ...Typography.semiBoldText,
    marginTop: 2,
    fontSize: 10,
    lineHeight: 15,
    textTransform: 'capitalize',
  },
  badge: { top: -2, left: '50%', right: 'auto', marginLeft: 2 },
} as const;

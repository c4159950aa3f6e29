import { type ColorValue, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { useGoBack } from '@/core/useGoBack';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { IconWithWord, wordOf } from './IconWithWord';

export interface BackButtonProps {
  showBackButton?: boolean;
  /** If `showBackButton` is false, this leaves an empty space as large as the button. */
  opaqueBackButton?: boolean;
  /** Called in place of going back. */
  onPress?: () => void;
  color?: ColorValue;
  iconName?: string;
  /** The word under the icon. By default it says what the button does. '' shows no word. */
  iconText?: string;
  otherBackClickParams?: object;
  testID?: string;
  screenName?: string;
}

const { BACK_BUTTON } = testIdSuffixes;
const suffixesFor = (icon: string) =>
  icon.includes('back')
    ? [BACK_BUTTON.HEADER_BACK_BUTTON, BACK_BUTTON.HEADER_BACK_BTN_VIEW_GROUP_1, BACK_BUTTON.HEADER_BACK_BUTTON_TEXT]
    : [
        BACK_BUTTON.HEADER_ICON_BUTTON,
        BACK_BUTTON.HEADER_ICON_BTN_VIEW_GROUP_1,
        BACK_BUTTON.HEADER_ICON_BUTTON_TEXT,
      ].map((suffix) => suffix.replace('{icon}', icon));

export const BackButton = ({
  showBackButton,
  opaqueBackButton = false,
  onPress,
  color,
  iconName = iconNames.ARROW_LEFT,
  iconText = wordOf(iconName),
  otherBackClickParams,
  testID = '',
  screenName = '',
}: BackButtonProps) => {
  const theme = useTheme();
  const goBack = useGoBack();
  if (!showBackButton) {
    return opaqueBackButton ? (
      <View aria-hidden>
        <IconWithWord icon={iconNames.ARROW_LEFT} word={appStrings.BACK} color={theme.overlay} style={styles.column} />
      </View>
    ) : null;
  }
  const [buttonID, columnID, wordID] = suffixesFor(iconName).map((suffix) => testID + suffix);
  const press = () => {
    click_button({
      parameters: { button_name: ButtonNames.BACK_BUTTON, ...otherBackClickParams, current_screen_name: screenName },
    });
    if (onPress) onPress();
    else goBack();
  };
  return (
    <TouchableOpacity
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel={iconText || appStrings.BACK}
      {...getID(buttonID)}
    >
      <IconWithWord
        icon={iconName}
        word={iconText}
        color={color || theme.primaryBase}
        style={styles.column}
        columnID={columnID}
        wordID={wordID}
      />
    </TouchableOpacity>
  );
};

const styles = { column: { minWidth: 56, paddingVertical: 7 } };

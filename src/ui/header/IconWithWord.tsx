import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';

interface IconWithWordProps {
  icon?: IconReference;
  iconSize?: number;
  iconStyle?: StyleProp<ViewStyle>;
  word?: string;
  color: ColorValue;
  style?: StyleProp<ViewStyle>;
  columnID?: string;
  wordID?: string;
}

const crosses: readonly unknown[] = [iconNames.CLOSE, iconNames.XMARK];
/** The word under a button that leaves a page: "Close" under a cross, otherwise "Back". */
export const wordOf = (icon: IconReference) => (crosses.includes(icon) ? appStrings.CLOSE : appStrings.BACK);

/** The content of a header's button: an icon above a short word. */
export const IconWithWord = ({
  icon,
  iconSize = 24,
  iconStyle,
  word,
  color,
  style,
  columnID,
  wordID,
}: IconWithWordProps) => (
  <View style={[styles.column, style]} {...getID(columnID)}>
    {icon ? <FAIcon icon={icon} size={iconSize} color={color} style={iconStyle} /> : null}
    {word ? (
      // The header doesn't grow with the phone's text size, so the words may grow only a little.
      <Text style={[styles.word, { color }]} maxFontSizeMultiplier={1.2} numberOfLines={1} {...getID(wordID)}>
        {word}
      </Text>
    ) : null}
  </View>
);

const styles = {
  column: { ...Containers.columnCenterCenter, minHeight: 44 },
  word: { ...Typography.semiBoldText, fontSize: Typography.smallFontSize, lineHeight: 15 },
};

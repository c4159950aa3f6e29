import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface OptionRowProps {
  logo: ReactNode;
  heading: ReactNode;
  subHeading?: string;
  onPress: () => void;
  /** Shown before the arrow. */
  right?: ReactNode;
  hasArrow?: boolean;
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  subHeadingStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A row in a list to choose from, such as accounts or ways to top up. */
export const OptionRow = ({
  logo,
  heading,
  subHeading,
  onPress,
  right,
  hasArrow = true,
  isSelected,
  style,
  headingStyle,
  subHeadingStyle,
  testID,
}: OptionRowProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={[styles.row, style]}
      onPress={onPress}
      activeOpacity={0.8}
      accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      {...getID(testID)}
    >
      {logo}
      <View style={styles.words}>
        <Text style={[styles.heading, headingStyle]} numberOfLines={lineLimit(2)}>
          {heading}
        </Text>
        {subHeading ? (
          <Text style={[styles.subHeading, subHeadingStyle]} numberOfLines={lineLimit(5)}>
            {subHeading}
          </Text>
        ) : null}
      </View>
      {right}
      {hasArrow ? <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={styles.arrow.color} /> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  words: { flex: 1 },
  heading: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  subHeading: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  arrow: { color: theme.textDisabled },
}));

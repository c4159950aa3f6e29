import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Image, Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { completionTexts as texts } from '@/profile/completionTexts';
import type { CompletionStep } from '@/profile/rules/completion';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { lineLimit, scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface AddedIcon {
  isAdded?: boolean;
  addedIconColor?: ColorValue;
  addIconColor?: ColorValue;
  addedIconStyles?: StyleProp<ViewStyle>;
  addIconStyles?: StyleProp<ViewStyle>;
}

/** The icon at the end of a row: a check mark if the value is filled in, otherwise an arrow. */
export const renderAddedChevronIcon = ({ isAdded = false, ...icon }: AddedIcon) =>
  isAdded ? (
    <FAIcon icon={iconNames.CIRCLE_CHECK} size={13} color={icon.addedIconColor} style={icon.addedIconStyles} />
  ) : (
    <FAIcon icon={iconNames.CHEVRON_RIGHT} size={13} color={icon.addIconColor} style={icon.addIconStyles} />
  );

interface RequirementTileProps {
  step: CompletionStep;
  /** The URL of a picture to show under the text. */
  picture?: string;
  /** Undefined if the owner can't change this detail. */
  onPress?: () => void;
}

/**
 * A row for one detail of the store. It shows whether the store has added the detail. A press opens the screen for it.
 */
export const RequirementTile = ({ step, picture, onPress }: RequirementTileProps) => {
  const { icon, heading, description, isDone, route } = step;
  const theme = useTheme();
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={`${heading}, ${isDone ? texts.ADDED : appStrings.ADD}`}
      {...getID(`profile-step-${route}`)}
    >
      <View style={styles.row}>
        <IconDisc icon={icon} size={44} />
        <View style={[styles.words, { minWidth: scaledWithText(100) }]}>
          <Text style={styles.heading}>{heading}</Text>
          {description ? (
            <Text style={styles.description} numberOfLines={lineLimit(2)}>
              {description}
            </Text>
          ) : null}
        </View>
        <View style={styles.state}>
          <Text style={[styles.label, isDone && styles.added]}>{isDone ? texts.ADDED : appStrings.ADD}</Text>
          {renderAddedChevronIcon({
            isAdded: isDone,
            addedIconColor: theme.accentText,
            addIconColor: theme.textPrimary,
          })}
        </View>
      </View>
      {picture ? <Image source={{ uri: picture }} style={styles.picture} /> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    ...cardEdge(theme),
    padding: 12,
    backgroundColor: theme.surface,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  heading: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  state: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  added: { color: theme.accentText },
  picture: { height: 116, marginTop: 10, marginLeft: 56, borderRadius: 8, backgroundColor: theme.highlight },
}));

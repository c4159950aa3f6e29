import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface HeadingWithAllProps {
  title: string;
  /** Leave this out if the short list already shows all entries. */
  onViewAll?: () => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  titleId?: string;
  buttonId?: string;
}

/** The heading of a short list, with a link to the complete list. */
export const HeadingWithAll = ({
  title,
  onViewAll,
  label = appStrings.VIEW_ALL,
  style,
  titleId,
  buttonId,
}: HeadingWithAllProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, style]} pointerEvents="box-none">
      <Text style={styles.title} numberOfLines={2} accessibilityRole="header" {...getID(titleId)}>
        {title}
      </Text>
      {onViewAll && (
        <TouchableOpacity style={styles.all} onPress={onViewAll} accessibilityRole="button" {...getID(buttonId)}>
          <Text style={styles.link}>{label}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.link.color} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  // The link is as high as a finger needs. Otherwise, a press just below the words would miss it.
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 44, marginTop: -12 },
  title: { ...Typography.boldText, ...TextSize.lead, flexShrink: 1, color: theme.textHigh },
  all: { ...Containers.rowStartCenter, flexShrink: 0, gap: 4, minHeight: 44 },
  link: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));

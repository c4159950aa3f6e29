import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface HeadingWithAllProps {
  title: string;
  onViewAll: () => void;
}

/** Over a few of many: their name, and the way to all of them. */
export const HeadingWithAll = ({ title, onViewAll }: HeadingWithAllProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.title} numberOfLines={2} accessibilityRole="header">
        {title}
      </Text>
      <TouchableOpacity style={styles.all} onPress={onViewAll} hitSlop={10} accessibilityRole="button">
        <Text style={styles.link}>{appStrings.VIEW_ALL}</Text>
        <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.link.color} />
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenCenter, gap: 12, marginBottom: 8 },
  title: { ...Typography.boldText, ...TextSize.lead, flexShrink: 1, color: theme.textHigh },
  all: { ...Containers.rowStartCenter, flexShrink: 0, gap: 4 },
  link: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 24, color: theme.textPrimary },
}));

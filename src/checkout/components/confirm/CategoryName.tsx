import { Text, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import type { CategoryRecord } from '@/contract/records/category';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CategoryNameProps {
  name?: string;
  disclaimer?: CategoryRecord['disclaimer'];
}

/** Stands above the lines of a category, with what is to be known of it. */
export const CategoryName = ({ name, disclaimer }: CategoryNameProps) => {
  const styles = useStyles();
  if (!name && !disclaimer?.info) return null;
  return (
    <View style={styles.heading}>
      {name ? <Text style={styles.name}>{name}</Text> : null}
      {disclaimer?.info ? (
        <View style={styles.disclaimer}>
          <FAIcon icon={iconNames.CIRCLE_INFO} size={14} color={styles.info.color} />
          <Text style={styles.info}>{disclaimer.info}</Text>
        </View>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { paddingTop: 12, paddingBottom: 2, paddingHorizontal: 14 },
  name: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textLow },
  disclaimer: { ...Containers.rowStartCenter, gap: 5 },
  info: { ...Typography.regularText, flexShrink: 1, fontSize: 11, lineHeight: 16, color: theme.textMid },
}));

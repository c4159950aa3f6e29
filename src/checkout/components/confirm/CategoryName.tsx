import { Text, View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryRecord } from '@/contract/records/category';
import { Disclaimer } from '@/goods/components/disclaimer/Disclaimer';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CategoryNameProps {
  name?: string;
  disclaimer?: CategoryRecord['disclaimer'];
}

/** The heading above the ordered products of one category. Some categories also have a note. */
export const CategoryName = ({ name = '', disclaimer }: CategoryNameProps) => {
  const styles = useStyles();
  if (!name && !disclaimer?.info) return null;
  return (
    <View style={styles.heading}>
      {name ? <Text style={styles.name}>{name}</Text> : null}
      <Disclaimer categoryName={name} disclaimer={disclaimer} screenName={screenNames.Disclaimer.Confirm_Order_Page} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { paddingTop: 12, paddingBottom: 2, paddingHorizontal: 14 },
  name: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textLow },
}));

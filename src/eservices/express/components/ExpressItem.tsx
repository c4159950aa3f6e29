import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ExpressItemProps {
  icon: IconReference;
  expressName: string;
  expressSummary: string;
  handleExpress: () => void;
  testID: string;
}

/** A row for one parcel service. */
export const ExpressItem = ({ icon, expressName, expressSummary, handleExpress, testID }: ExpressItemProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity style={styles.row} onPress={handleExpress} accessibilityRole="button" {...getID(testID)}>
      <IconDisc icon={icon} size={44} />
      <View style={styles.words}>
        <Text style={styles.name}>{expressName}</Text>
        <Text style={styles.summary} numberOfLines={lineLimit(5)}>
          {expressSummary}
        </Text>
      </View>
      <FAIcon icon={iconNames.RIGHT_ARROW} size={18} color={styles.summary.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 12, minHeight: 72, paddingVertical: 12, paddingHorizontal: 14 },
  words: { flex: 1 },
  name: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  summary: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));

import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SeeMoreTileProps {
  onPress?: () => void;
  discStyle?: StyleProp<ViewStyle>;
}

/** The last tile in a row of cards. It opens the whole list. */
export const SeeMoreTile = ({ onPress, discStyle }: SeeMoreTileProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity style={styles.tile} onPress={onPress} accessibilityRole="button">
      <View style={[styles.disc, discStyle]}>
        <FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.label.color} />
      </View>
      <Text style={styles.label}>{appStrings.SEE_MORE}</Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { ...Containers.columnCenterCenter, gap: 8, width: 104 },
  disc: { ...Containers.columnCenterCenter, width: 44, height: 44, borderRadius: 22, backgroundColor: theme.highlight },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));

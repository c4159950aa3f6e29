import { Text, TouchableOpacity, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { appStrings } from '@/core/appStrings';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { customStyles } from '@/ui/styles/customStyles';
import { getID } from '@/ui/testIds';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

interface SheetHeaderProps {
  title: string;
  /** Missing while the sheet can't be left. */
  onClose?: () => void;
  closeTestID: string;
}

/** The head of a sheet that only its cross closes. */
export const SheetHeader = ({ title, onClose, closeTestID }: SheetHeaderProps) => {
  const styles = useStyles(build);
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        {onClose && (
          <TouchableOpacity
            style={styles.cross}
            onPress={onClose}
            accessibilityRole="button"
            accessibilityLabel={appStrings.CLOSE}
            {...getID(closeTestID)}
          >
            <FAIcon icon={iconNames.XMARK} size={18} color={styles.icon.color} />
          </TouchableOpacity>
        )}
      </View>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.side} />
    </View>
  );
};

const build = (theme: Palette) => ({
  row: { ...Containers.rowStartCenter, paddingTop: 8 },
  side: { width: 48, height: 44 },
  cross: { ...Containers.columnCenterCenter, flex: 1 },
  icon: { color: theme.textMid },
  title: { ...customStyles.bottomSheet.header(theme), flex: 1, textAlign: 'center' } as const,
});

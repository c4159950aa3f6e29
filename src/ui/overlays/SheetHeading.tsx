import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SheetHeadingProps {
  title: string;
  /** Called by the cross that closes the sheet. Without this function, there is no cross. */
  onClose?: () => void;
  titleID?: string;
  closeID?: string;
}

/** The title of a sheet. It is on the left, or in the middle if there is a cross that closes the sheet. */
export const SheetHeading = ({ title, onClose, titleID, closeID }: SheetHeadingProps) => {
  const styles = useStyles();
  return (
    <View style={onClose ? styles.besideCross : styles.underHandle}>
      {onClose && (
        <TouchableOpacity
          style={styles.cross}
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
          {...getID(closeID)}
        >
          <FAIcon icon={iconNames.XMARK} size={20} color={styles.sign.color} />
        </TouchableOpacity>
      )}
      <Text style={[styles.title, onClose && styles.centred]} accessibilityRole="header" {...getID(titleID)}>
        {title}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  underHandle: { paddingVertical: 8, paddingHorizontal: 14 },
  besideCross: { ...Containers.rowStartCenter, paddingTop: 12, paddingBottom: 4, paddingHorizontal: 4 },
  cross: { ...Containers.columnCenterCenter, width: 44, height: 44 },
  sign: { color: theme.textMid },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  centred: { flex: 1, marginRight: 44, textAlign: 'center' },
}));

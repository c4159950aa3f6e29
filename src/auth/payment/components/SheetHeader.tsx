import { Text, View } from 'react-native';
import { SheetClose } from '@/auth/components/SheetClose';
import { Containers } from '@/ui/styles/containers';
import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';

interface SheetHeaderProps {
  title: string;
  /** Missing while the owner can't close the sheet. */
  onClose?: () => void;
  closeTestID: string;
}

export const SheetHeader = ({ title, onClose, closeTestID }: SheetHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.side}>{onClose && <SheetClose onPress={onClose} testID={closeTestID} />}</View>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.side} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, paddingHorizontal: 16, paddingVertical: 12 },
  side: { width: 32, minHeight: 32 },
  title: { ...customStyles.bottomSheet.header(theme), flex: 1, textAlign: 'center' },
}));

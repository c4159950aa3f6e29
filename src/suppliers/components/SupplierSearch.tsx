import { startTransition, useState } from 'react';
import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';

interface SupplierSearchProps {
  onSearch: (text: string) => void;
  placeholder: string;
  testID: string;
}

/** Searches a list of suppliers while the owner types. The typed letters appear at once, even if the list is slow. */
export const SupplierSearch = ({ onSearch, placeholder, testID }: SupplierSearchProps) => {
  const styles = useStyles();
  const [typed, setTyped] = useState('');
  const type = (text: string) => {
    setTyped(text);
    startTransition(() => onSearch(text));
  };
  return (
    <View style={styles.field}>
      <ZTTextInput
        value={typed}
        onChangeText={type}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        leftComponent={() => <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={20} color={styles.icon.color} />}
        hasClearButton
        onClearText={() => type('')}
        returnKeyType="search"
        autoCorrect={false}
        containerStyles={styles.bare}
        textInputID={testID}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  field: { paddingHorizontal: 14, paddingTop: 4 },
  bare: { paddingTop: 0, paddingBottom: 0 },
  icon: { color: theme.lightBGLow },
}));

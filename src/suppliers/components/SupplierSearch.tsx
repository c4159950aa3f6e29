import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';

interface SupplierSearchProps {
  searchText: string;
  handleSearchTextChange: (text: string) => void;
  placeholder: string;
  testID: string;
}

/** Searches a list of suppliers as one types. */
export const SupplierSearch = ({ searchText, handleSearchTextChange, placeholder, testID }: SupplierSearchProps) => {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <ZTTextInput
        value={searchText}
        onChangeText={handleSearchTextChange}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        leftComponent={() => <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={20} color={styles.icon.color} />}
        hasClearButton
        onClearText={() => handleSearchTextChange('')}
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

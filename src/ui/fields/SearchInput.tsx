import { useRef, useState } from 'react';
import { type StyleProp, TextInput, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { dismissKeyboard, focusField } from '@/platform/device/keyboard';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

export interface SearchInputProps {
  /** Called with each new text, and with '' when the field is cleared. */
  onSearchTextChange: (text: string) => void;
  onPressSearch: () => void;
  /** Called when the owner presses the cross, before `onSearchTextChange` gets ''. */
  onClear?: () => void;
  /** The text that the screen puts into the field. When `searchText` changes, it replaces what the owner has typed. */
  searchText?: string;
  searchPlaceholder?: string;
  onSearchFocus?: () => void;
  onSearchBlur?: () => void;
  customStyles?: StyleProp<ViewStyle>;
  searchTestID?: string;
  /** Set it to false if most owners only want to read the list below. The keyboard then stays closed at first. */
  isSearchWanted?: boolean;
}

/** The search field of a header. */
export const SearchInput = ({
  onSearchTextChange,
  onPressSearch,
  onClear,
  searchText = '',
  searchPlaceholder,
  onSearchFocus,
  onSearchBlur,
  customStyles,
  searchTestID = '',
  isSearchWanted = true,
}: SearchInputProps) => {
  const styles = useStyles();
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [held, setHeld] = useState({ text: searchText, given: searchText });
  if (held.given !== searchText) setHeld({ text: searchText, given: searchText });
  const change = (text: string) => {
    setHeld({ ...held, text });
    onSearchTextChange(text);
  };
  const placeholder = searchPlaceholder || uiTexts.SEARCH;
  return (
    <View style={[styles.bar, isFocused && styles.focused, customStyles]} {...getID(searchTestID)}>
      <TouchableOpacity
        style={styles.button}
        onPress={() => {
          dismissKeyboard();
          onPressSearch();
        }}
        accessibilityRole="button"
        accessibilityLabel={uiTexts.SEARCH}
        {...getID(`${searchTestID}-search-btn`)}
      >
        <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={20} color={styles.icon.color} />
      </TouchableOpacity>
      <TextInput
        ref={field}
        value={held.text}
        onChangeText={change}
        onSubmitEditing={() => onPressSearch()}
        onFocus={() => {
          setIsFocused(true);
          onSearchFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          onSearchBlur?.();
        }}
        placeholder={placeholder}
        placeholderTextColor={styles.icon.color}
        accessibilityLabel={placeholder}
        returnKeyType="search"
        autoCorrect={false}
        autoFocus={isSearchWanted && !searchText}
        style={styles.field}
        {...getID(`${searchTestID}-search-input`)}
      />
      {held.text ? (
        <TouchableOpacity
          style={styles.button}
          onPress={() => {
            onClear?.();
            change('');
            focusField(field.current);
          }}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLEAR}
          {...getID(`${searchTestID}-clear-btn`)}
        >
          <FAIcon icon={iconNames.CIRCLE_XMARK} size={18} color={styles.icon.color} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: {
    ...Containers.rowStartCenter,
    flex: 1,
    minHeight: 46,
    borderWidth: 1,
    borderColor: theme.borderSecondary,
    borderRadius: 12,
    backgroundColor: theme.lightSecondaryBGDisabled,
  },
  focused: { borderColor: theme.primaryBase, backgroundColor: theme.colorBGTextHigh },
  icon: { color: theme.lightBGLow },
  button: { ...Containers.columnCenterCenter, width: 44, height: 44 },
  field: {
    ...Typography.regularText,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    marginRight: 8,
    padding: 0,
    fontSize: 15,
    color: theme.searchText,
  },
}));

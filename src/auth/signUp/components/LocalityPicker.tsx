import { type Ref, useMemo } from 'react';
import { ActivityIndicator, Text, type TextInput, useWindowDimensions, View } from 'react-native';
import { testIds } from '@/auth/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { removeSpaces } from '@/core/values/mobileNumbers';
import { locationTexts } from '@/profile/rules/locationTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

interface LocalityPickerProps {
  ref: Ref<BottomSheet>;
  searchRef: Ref<TextInput>;
  /** The title of the sheet, such as "Choose a city". */
  title?: string;
  /** Missing while the names are loading. */
  names?: readonly string[];
  chosen?: string;
  searchTerm: string;
  onChangeSearch: (text: string) => void;
  onClearSearch: () => void;
  onPressBottomSheetItem: (name: string) => () => void;
  /** Shown if the search finds nothing. */
  noResult?: string;
  hasFailed: boolean;
  onTryAgain: () => void;
  onBackgroundClose: () => void;
  onVisibilityUpdateCallback: () => void;
}

const { SEARCH_INPUT, BOTTOM_SHEET } = testIds.DELIVERY_ADDRESS_SCREEN;
const plain = (name: string) => removeSpaces(name).toLowerCase();
const rowHeight = 52;

/** Lists places by name, in a sheet with a search field. */
export const LocalityPicker = ({
  ref,
  searchRef,
  title = '',
  names,
  chosen,
  searchTerm,
  onChangeSearch,
  onClearSearch,
  onPressBottomSheetItem,
  noResult = '',
  hasFailed,
  onTryAgain,
  onBackgroundClose,
  onVisibilityUpdateCallback,
}: LocalityPickerProps) => {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const found = useMemo(() => names?.filter((name) => plain(name).includes(plain(searchTerm))), [names, searchTerm]);

  const renderEmpty = () => {
    if (hasFailed) return <LoadFailed text={locationTexts.PLACES_FAILED} onTryAgain={onTryAgain} />;
    if (!names) return <ActivityIndicator size="large" color={styles.check.color} />;
    return (
      <>
        <ZTIcons icon={illustrationNames.NO_RESULT} />
        <Text style={styles.noResult}>{noResult}</Text>
      </>
    );
  };

  return (
    <ZTBottomSheet
      ref={ref}
      isDraggable={false}
      hasDraggableIcon={false}
      showCloseButton={false}
      // Use more than half of the window's height. Otherwise, an open keyboard would hide the list.
      maxHeight={height * 0.8}
      onBackgroundClose={onBackgroundClose}
      onVisibilityUpdateCallback={onVisibilityUpdateCallback}
      testID={BOTTOM_SHEET}
    >
      <SheetHeading title={title} onClose={onBackgroundClose} />
      <ZTTextInput
        ref={searchRef}
        placeholder={uiTexts.SEARCH}
        value={searchTerm}
        onChangeText={onChangeSearch}
        leftComponent={SearchIcon}
        hasClearButton
        onClearText={onClearSearch}
        returnKeyType="search"
        autoCorrect={false}
        containerStyles={styles.search}
        textInputID={SEARCH_INPUT}
      />
      <ZTFlatList
        data={found}
        keyExtractor={(name) => name}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        renderItem={({ item: name, index }) => (
          <TouchableOpacity
            style={styles.row}
            onPress={onPressBottomSheetItem(name)}
            accessibilityRole="button"
            aria-selected={name === chosen}
            {...getID(`${BOTTOM_SHEET}-${name}-${index}`)}
          >
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            {name === chosen && <FAIcon icon={iconNames.CHECK} size={24} color={styles.check.color} />}
          </TouchableOpacity>
        )}
        ListEmptyComponent={<View style={styles.empty}>{renderEmpty()}</View>}
      />
    </ZTBottomSheet>
  );
};

const SearchIcon = () => <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={20} color={useStyles().searchIcon.color} />;

const useStyles = createStyles((theme) => ({
  search: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 14 },
  searchIcon: { color: theme.lightBGLow },
  row: { ...Containers.rowBetweenCenter, height: rowHeight, paddingHorizontal: 14 },
  name: { ...Typography.regularText, ...TextSize.lead, flexShrink: 1, color: theme.textHigh },
  check: { color: theme.primaryBase },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 20 },
  noResult: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
}));

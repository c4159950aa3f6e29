import type { Ref } from 'react';
import { Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { coinTexts as texts } from '@/wallet/coinTexts';
import type { CoinFilter } from '@/wallet/routes';

interface TokaraHistoryBottomSheetProps {
  ref: Ref<BottomSheet>;
  items: readonly CoinFilter[];
  selectedItem: CoinFilter;
  onPressItem: (filter: CoinFilter) => void;
  onCloseFunction?: () => void;
}

/** Lets the owner choose a filter for the coin history. */
export const TokaraHistoryBottomSheet = ({
  ref,
  items,
  selectedItem,
  onPressItem,
  onCloseFunction,
}: TokaraHistoryBottomSheetProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const renderItem = ({ item }: { item: CoinFilter }) => {
    const isSelected = item.label === selectedItem.label;
    return (
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={isSelected}
        style={[styles.row, isSelected && styles.selected]}
        onPress={() => onPressItem(item)}
      >
        <Text style={styles.label}>{item.label}</Text>
        {isSelected ? <FAIcon icon={iconNames.CHECK} size={16} color={theme.primaryBase} /> : null}
      </TouchableOpacity>
    );
  };
  return (
    <ZTBottomSheet ref={ref} maxHeight={560} onVisibilityUpdateCallback={onCloseFunction}>
      <SheetHeading title={texts.FILTER_HISTORY} />
      <Separator marginLeft={0} />
      <ZTFlatList
        data={items}
        keyExtractor={({ label }) => label}
        renderItem={renderItem}
        extraData={selectedItem.label}
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 14 },
  selected: { backgroundColor: theme.shade },
  label: { ...Typography.regularText, flex: 1, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));

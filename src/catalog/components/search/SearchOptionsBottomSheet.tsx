import type { Ref } from 'react';
import { Text, View } from 'react-native';
import { SupplierLogo } from '@/catalog/components/suppliers/SupplierLogo';
import { texts } from '@/catalog/searchTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { withCapital } from '@/core/values/textHelpers';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

/** A shop that can be searched. */
export interface SearchOption extends Pick<MerchantRecord, 'id' | 'name' | 'image'> {
  /** The number of results in this shop, if it is known. */
  count?: number;
}

interface SearchOptionsBottomSheetProps {
  ref: Ref<BottomSheet>;
  /** The shops to choose from. The first entry means "all shops". */
  merchants?: readonly SearchOption[];
  selectedMerchantId?: string;
  /** Runs when the owner has chosen a shop. Then the sheet closes. */
  onSelectMerchant: (merchant: SearchOption) => void;
  onCloseBottomSheet: () => void;
}

const highest = 600;
const logoSize = 40;

/** A sheet in which the owner chooses the shop to search. */
export const SearchOptionsBottomSheet = ({
  ref,
  merchants = [],
  selectedMerchantId,
  onSelectMerchant,
  onCloseBottomSheet,
}: SearchOptionsBottomSheetProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const height = Math.min(highest, merchants.length * 100);
  const renderItem = ({ item, index }: { item: SearchOption; index: number }) => {
    const isAll = index === 0;
    const isTicked = item.id === selectedMerchantId || (isAll && !selectedMerchantId);
    return (
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={isTicked}
        activeOpacity={0.8}
        style={styles.row}
        onPress={() => {
          onSelectMerchant(item);
          onCloseBottomSheet();
        }}
        {...getID(`search-in-${item.id}`)}
      >
        {isAll || !item.image ? (
          <ZTIcons
            icon={illustrationNames.ALL_SHOPS}
            width={logoSize}
            height={logoSize}
            iconStyle={{ marginBottom: 0 }}
          />
        ) : (
          <SupplierLogo merchant={item} size={logoSize} />
        )}
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={2}>
            {withCapital(item.name ?? '')}
          </Text>
          {item.count === undefined ? null : <Text style={styles.hits}>{texts.hits(item.count)}</Text>}
        </View>
        <FAIcon
          icon={isTicked ? iconNames.CHECK_CIRCLE : iconNames.CIRCLE_OUTLINE}
          size={24}
          color={isTicked ? theme.positiveBase : theme.borderSecondary}
        />
      </TouchableOpacity>
    );
  };
  return (
    <ZTBottomSheet
      ref={ref}
      maxHeight={height}
      isDraggable={height < highest}
      showCloseButton={false}
      onBackgroundClose={onCloseBottomSheet}
    >
      <SheetHeading title={texts.SEARCH_IN} />
      <ZTFlatList
        data={merchants}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        extraData={selectedMerchantId}
        contentContainerStyle={styles.list}
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  list: { paddingHorizontal: 14, paddingBottom: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  words: { flex: 1 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  hits: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));

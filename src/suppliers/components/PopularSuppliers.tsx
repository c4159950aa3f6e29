import { ScrollView, Text, View } from 'react-native';
import type { PaySupplier } from '@/contract/records/supplier';
import { toBoolean } from '@/core/values/typeTests';
import { paySuppliersTestIds as testIds } from '@/suppliers/testIds';
import { supplierTexts as texts } from '@/suppliers/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ListHeading } from '@/ui/lists/ListHeading';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { SupplierLogo } from './SupplierLogo';

interface PopularSuppliersProps {
  suppliers: readonly PaySupplier[];
  onPress: (supplier: PaySupplier) => void;
}

/** If there are exactly this many suppliers, they are spread over the width of the screen. */
const evenCount = 4;

export const PopularSuppliers = ({ suppliers, onPress }: PopularSuppliersProps) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <ListHeading title={texts.POPULAR_IN_PAY_SUPPLIER} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.row, suppliers.length === evenCount ? styles.even : styles.packed]}
      >
        {suppliers.map((supplier, index) => {
          const isOpen = toBoolean(supplier.is_enabled);
          return (
            <TouchableOpacity
              key={supplier.id}
              style={[styles.tile, !isOpen && styles.closed]}
              activeOpacity={0.8}
              disabled={!isOpen}
              accessibilityRole="button"
              aria-disabled={!isOpen}
              onPress={() => onPress(supplier)}
              {...getID(`${testIds.POPULAR_SUPPLIER}-${index + 1}`)}
            >
              <SupplierLogo image={supplier.image} size={64} />
              <Text style={styles.name} numberOfLines={2} maxFontSizeMultiplier={1.2}>
                {supplier.name}
              </Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { paddingBottom: 12, borderBottomWidth: 8, borderColor: theme.backgroundColor },
  row: { flexGrow: 1, paddingHorizontal: 14 },
  even: { justifyContent: 'space-between' },
  packed: { gap: 24 },
  tile: { alignItems: 'center', width: 80 },
  closed: { opacity: 0.4 },
  name: {
    ...Typography.semiBoldText,
    marginTop: 6,
    fontSize: 11,
    lineHeight: 15,
    textAlign: 'center',
    color: theme.textHigh,
  },
}));

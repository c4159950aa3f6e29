import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { PaySupplier } from '@/contract/records/supplier';
import { appStrings } from '@/core/appStrings';
import { SupplierLogo } from '@/suppliers/components/SupplierLogo';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { payLandingTestIds as ids } from '@/wallet/testIds';

interface SupplierTilesProps {
  suppliers: readonly PaySupplier[];
  loading: boolean;
  /** Called with the supplier of the pressed tile. The tile for all suppliers calls it without a supplier. */
  onPress: (supplier?: PaySupplier) => void;
}

const testID = ids.PAY_AT_SUPPLIERS;
/** This many suppliers fit beside the tile for all suppliers. */
export const shownSuppliers = 4;
const size = 56;

/** Tiles for well-known suppliers, and one tile for all suppliers. */
export const SupplierTiles = ({ suppliers, loading, onPress }: SupplierTilesProps) => {
  const styles = useStyles();
  const allID = `${testID}${ids.LIST_ITEM}-${shownSuppliers}`;
  return (
    <View style={styles.list} {...getID(testID + ids.LIST_CONTAINER)}>
      {loading && !suppliers.length
        ? Array.from({ length: shownSuppliers }, (_, index) => (
            <SkeletonLoader key={index} width={size} customContainerStyles={styles.skeleton} />
          ))
        : suppliers.map((supplier, index) => {
            const id = `${testID}${ids.LIST_ITEM}-${index}`;
            return (
              <TouchableOpacity
                key={supplier.merchant_name ?? supplier.name}
                style={styles.tile}
                activeOpacity={0.8}
                onPress={() => onPress(supplier)}
                accessibilityRole="button"
                {...getID(id)}
              >
                <SupplierLogo image={supplier.image} size={size} />
                <Text style={styles.name} numberOfLines={2} maxFontSizeMultiplier={1.2} {...getID(id + ids.TITLE)}>
                  {supplier.name}
                </Text>
              </TouchableOpacity>
            );
          })}
      <TouchableOpacity
        style={styles.tile}
        activeOpacity={0.8}
        onPress={() => onPress()}
        accessibilityRole="button"
        {...getID(allID)}
      >
        <View style={styles.all}>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={20} color={styles.arrow.color} />
        </View>
        <Text style={styles.name} numberOfLines={2} maxFontSizeMultiplier={1.2} {...getID(allID + ids.TITLE)}>
          {appStrings.ALL_SHOPS}
        </Text>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  list: { ...Containers.rowBetweenStart, paddingHorizontal: 8 },
  tile: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 2 },
  skeleton: { height: size, borderRadius: 8 },
  all: {
    ...Containers.columnCenterCenter,
    width: size,
    height: size,
    borderRadius: 8,
    backgroundColor: theme.iconLightBG,
  },
  arrow: { color: theme.lightBGHighlight },
  name: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 14, textAlign: 'center', color: theme.textHigh },
}));

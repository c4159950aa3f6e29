import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { LoadProduct } from '@/contract/records/eServiceProvider';
import { getFormattedPesos } from '@/core/values/money';
import { nameOf, priceOf, rebateOf } from '@/eservices/load/rules/chosenProduct';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTSmallLoader } from '@/ui/loaders/ZTSmallLoader';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ProductRowProps {
  product: LoadProduct;
  onPress: () => void;
  /** True while the product's promos are loading. */
  isBusy: boolean;
  testID: string;
}

/** A product of a service, with its price and rebate. */
export const ProductRow = ({ product, onPress, isBusy, testID }: ProductRowProps) => {
  const styles = useStyles();
  const rebate = rebateOf(product);
  return (
    <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button" {...getID(testID)}>
      <View style={styles.words}>
        <Text style={styles.name}>{nameOf(product)}</Text>
        {product.description ? (
          <Text style={styles.description} numberOfLines={lineLimit(10)}>
            {product.description}
          </Text>
        ) : null}
      </View>
      <View style={styles.sums}>
        <Text style={styles.name}>{getFormattedPesos(priceOf(product))}</Text>
        {rebate !== undefined && (
          <View style={styles.rebate}>
            <Text style={styles.earned}>{`+${getFormattedPesos(rebate)}`}</Text>
            <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={15} height={15} />
          </View>
        )}
      </View>
      <View style={styles.end}>
        {isBusy ? (
          <ZTSmallLoader />
        ) : (
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.description.color} />
        )}
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  words: { flex: 1 },
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 21, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  sums: { alignItems: 'flex-end' },
  rebate: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  earned: { ...Typography.boldText, fontSize: 12, lineHeight: 18, color: theme.warningText },
  end: { minWidth: 16, alignItems: 'flex-end' },
}));

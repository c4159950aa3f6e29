import { Text, View } from 'react-native';
import { SUPER_DEALS_NAVIGATION_PARAMS } from '@/catalog/rules/listParameters';
import { texts } from '@/catalog/texts';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { getZentaroMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface EmptySearchProps {
  showSuperDealsButton?: boolean;
  description1?: string;
  description2?: string;
}

/** Opens the super deals. If no supplier is active, the app's maker becomes the active supplier. */
const showSuperDeals = () => {
  const { merchants } = DataContext.get();
  if (!read(activeMerchantSlice.selectors.merchant).id && merchants.length > 1) {
    const own = getZentaroMerchant(merchants);
    if (own) dispatch(updateActiveMerchant(own));
  }
  const params = { ...SUPER_DEALS_NAVIGATION_PARAMS, categoryDetails: {}, screenName: screenNames.SKUActivity };
  navigate('ProductCatalog', params);
};

/** Shown if a list has no products. A button leads to the super deals. */
export const EmptySearch = ({
  showSuperDealsButton = true,
  description1 = texts.PRODUCTS_SHELF_EMPTY_MESSAGE1,
  description2 = texts.PRODUCTS_SHELF_EMPTY_MESSAGE2,
}: EmptySearchProps) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <ZTIcons icon={illustrationNames.NO_RESULT} />
      <View style={styles.words}>
        <Text style={styles.title}>{description1}</Text>
        <Text style={styles.text}>{description2}</Text>
      </View>
      {showSuperDealsButton ? <LargeButton label={texts.VIEW_SUPER_DEALS} onPress={showSuperDeals} /> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { alignItems: 'center', gap: 20, padding: 24 },
  words: { alignItems: 'center', gap: 4 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
}));

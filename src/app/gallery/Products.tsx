import { View } from 'react-native';
import { AddButton } from '@/catalog/components/pieces/AddButton';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { SKUDetailsView } from '@/catalog/components/pieces/SKUDetailsView';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { Price, PriceLoadingLoader } from '@/catalog/components/price/Price';
import { BonusCoinSource } from '@/contract/catalog';
import { iconNames } from '@/contract/names/iconNames';
import { CardButton } from '@/goods/components/CardButton';
import { cardEdge } from '@/ui/styles/cardEdge';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
const { discounted, withCoins, soldOut, longName } = sampleProducts;

/** The parts that product cards are made of. */
export const Products = () => {
  const theme = useTheme();
  const line = { flexDirection: 'row', alignItems: 'baseline', gap: 6 } as const;
  return (
    <>
      <Sample name="Price, PriceLoadingLoader">
        <Price product={discounted} format="piece" formatPrefix="per" containerStyle={line} />
        <Price product={{ ...discounted, quantity: 3 }} multiplyQuantity containerStyle={line} />
        <Price product={longName} format="box of 24" formatPrefix="per" isDisable containerStyle={line} />
        <Price
          product={longName}
          format="piece"
          formatPrefix="per"
          showSurgeIcon
          showDoublePesos
          iconSize={12}
          containerStyle={line}
        />
        <Price
          product={withCoins}
          format="pack"
          formatPrefix="per"
          showRollbackIcon
          iconSize={12}
          containerStyle={line}
        />
        <View style={row}>
          <PriceLoadingLoader show />
        </View>
      </Sample>
      <Sample name="ImageThumbnail">
        <View style={row}>
          <ImageThumbnail type="products" section="product_list" image="sabawan.svg" />
          <ImageThumbnail type="products" section="product_list" isSKUOutOfStock />
          <ImageThumbnail type="products" section="custom_list_carousel" />
        </View>
      </Sample>
      <Sample name="BonusCoins">
        <View style={row}>
          <BonusCoins product={discounted} option={BonusCoinSource.CATALOG} />
          <BonusCoins product={withCoins} option={BonusCoinSource.CATALOG} />
          <BonusCoins product={withCoins} option={BonusCoinSource.RECOMMENDED} />
          <BonusCoins product={withCoins} option={BonusCoinSource.BUY_RECOMMENDATIONS} />
          <BonusCoins product={withCoins} option={BonusCoinSource.VANTIRO_RECOMMENDATION} />
        </View>
      </Sample>
      <Sample name="CardButton">
        <View style={row}>
          <CardButton label="Add" icon={iconNames.PLUS} />
          <CardButton label="2 boxes in cart" icon={iconNames.PEN} isQuiet />
          <CardButton label="Notify me" icon={iconNames.BELL} isQuiet />
          <CardButton label="Notify me" icon={iconNames.BELL} isQuiet isLoading />
        </View>
      </Sample>
      <Sample name="SKUDetailsView, AddButton">
        <View style={[row, { alignItems: 'stretch' }]}>
          {[withCoins, discounted, longName, soldOut].map((product, index) => (
            <View key={product.id} style={{ ...cardEdge(theme), width: 148 }}>
              <View style={{ flex: 1, padding: 10 }}>
                <SKUDetailsView product={product} isPromoProduct={product === withCoins} />
              </View>
              <AddButton isAdding={index === 1} />
            </View>
          ))}
        </View>
      </Sample>
    </>
  );
};

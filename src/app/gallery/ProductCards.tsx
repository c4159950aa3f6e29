import { ScrollView, View } from 'react-native';
import { DisplayBundleInclusions } from '@/catalog/components/DisplayBundleInclusions';
import { ConfigContentCard } from '@/catalog/components/pieces/ConfigContentCard';
import { MinusOrAddQuantity } from '@/catalog/components/pieces/MinusOrAddQuantity';
import { NewProductBanner } from '@/catalog/components/pieces/NewProductBanner';
import { OrderingMerchant } from '@/catalog/components/pieces/OrderingMerchant';
import { Pill } from '@/catalog/components/pieces/Pill';
import { SKUTag } from '@/catalog/components/pieces/SKUTag';
import { TokaraIcon } from '@/catalog/components/pieces/TokaraIcon';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { PriceMovementPill } from '@/catalog/components/price/PriceMovementPill';
import { KorvelSuggestedItem } from '@/catalog/components/recommended/KorvelSuggestedItem';
import { RecommendedTile } from '@/catalog/components/recommended/RecommendedTile';
import { viewMoreRecommendations } from '@/catalog/rules/recommendations/blocks';
import { ContentCardType } from '@/contract/catalog';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
const { discounted, withCoins, soldOut, longName, bundle } = sampleProducts;
const merchant = { name: 'Storeline Direct' };

/** Product cards, and the parts that are shown on them. */
export const ProductCards = () => (
  <>
    <Sample name="ZTProductCarouselCard">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 8, paddingVertical: 6 }}
      >
        <ZTProductCarouselCard product={withCoins} />
        <ZTProductCarouselCard product={discounted} showSkuTag />
        <ZTProductCarouselCard product={longName} showMerchant />
        <ZTProductCarouselCard product={withCoins} showTokaraIconForRebate showOrderingMerchant />
        <ZTProductCarouselCard product={soldOut} />
      </ScrollView>
    </Sample>
    <Sample name="KorvelSuggestedItem">
      <View style={row}>
        <KorvelSuggestedItem item={withCoins} />
        <KorvelSuggestedItem item={longName} />
      </View>
      <View style={row}>
        {[withCoins, soldOut, longName].map((item) => (
          <KorvelSuggestedItem key={item.id} item={item} horizontal />
        ))}
      </View>
    </Sample>
    <Sample name="RecommendedTile">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 16 }}>
        {[withCoins, discounted, longName, viewMoreRecommendations].map((product, index) => (
          <View key={product.id} style={{ width: 168 }}>
            <RecommendedTile product={product} index={index} screenName="BuyLandingPage" recommendationId="" />
          </View>
        ))}
      </View>
    </Sample>
    <Sample name="PriceMovementPill">
      {[ContentCardType.PRICE_DOWN, ContentCardType.PRICE_UP].map((type) => (
        <PriceMovementPill
          key={type}
          priceMovementCard={{ type, beforePrice: 11.5 }}
          priceMovementProduct={{ price: 10.25 }}
        />
      ))}
    </Sample>
    <Sample name="ConfigContentCard, Pill">
      <ConfigContentCard product={longName} showMinQty />
      <ConfigContentCard product={withCoins} />
      <View style={row}>
        <Pill text="7 AM Deals" />
        <SKUTag tagText="Bundle" variant="banner" />
        <TokaraIcon />
        <TokaraIcon disabled />
        <MinusOrAddQuantity isDecrement quantity={1} limit={1} />
        <MinusOrAddQuantity quantity={1} limit={10} />
        <NewProductBanner text="BAGO" customStyle={{ width: 48 }} />
      </View>
    </Sample>
    <Sample name="OrderingMerchant">
      <OrderingMerchant merchant={merchant} topText="Order mula sa" showBottomBorder />
      <OrderingMerchant
        merchant={merchant}
        bottomText="Kabuuan:"
        amount={1860}
        totalDiscountFromPromo={50}
        slashedAmount={1910}
      />
    </Sample>
    <Sample name="DisplayBundleInclusions">
      <DisplayBundleInclusions bundle={bundle} />
      <DisplayBundleInclusions
        isOrder
        bundle={{
          bundleProducts: [
            { product_id: '1', name: 'Kapehan 3-in-1 Original 20 g', quantity: 3, amount: { value: '100' } },
            { product_id: '2', name: 'Sabawan Chicken Noodles 55 g', quantity: 240, amount: { value: '2352' } },
          ],
        }}
      />
    </Sample>
  </>
);

import { useState } from 'react';
import { View } from 'react-native';
import { ContentCardsProgressBar } from '@/catalog/components/contentCards/ContentCardsProgressBar';
import { ContentCardsTimer } from '@/catalog/components/contentCards/ContentCardsTimer';
import { ContentCardView } from '@/catalog/components/contentCards/ContentCardView';
import { FlashSaleTimer } from '@/catalog/components/FlashSaleTimer';
import { CustomHeaderView, CustomHeaderViewSkeleton } from '@/catalog/components/headers/CustomHeaderView';
import { SponsoredProductBackground } from '@/catalog/components/headers/SponsoredProductBackground';
import { HorizontalViewMoreCarousel } from '@/catalog/components/lists/HorizontalViewMoreCarousel';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { CustomList } from '@/contract/catalog';
import { useMovedPrices } from './ProductStates';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const card = { header_text_color: '#8A5600', card_bg_color: '#FFF4DC' };
const products = Object.values(sampleProducts);

/** The headings above product lists and inside them. */
export const ProductHeaders = () => {
  const [end] = useState(() => new Date(Date.now() + 93_000_000).toISOString());
  const [soon] = useState(() => new Date(Date.now() + 5_000_000).toISOString());
  useMovedPrices();
  return (
    <>
      <Sample name="CustomHeaderView">
        <View style={{ marginHorizontal: -14 }}>
          <CustomHeaderView
            categoryName="Noodles"
            customListName={CustomList.SuperDeals}
            description="Mga presyong hanggang bukas lang"
            show_timer={1}
            end_time={end}
            recommendations={{ id: '1' }}
          />
          <CustomHeaderView
            categoryName=""
            customListName={CustomList.SevenAmDeals}
            description=""
            show_timer={1}
            end_time={soon}
            isSevenAmDeals
          />
        </View>
      </Sample>
      <Sample name="HorizontalViewMoreCarousel">
        <View style={{ marginHorizontal: -14 }}>
          <HorizontalViewMoreCarousel
            title="Para sa iyo"
            data={products}
            numToRender={3}
            renderItem={({ item, index }) => <ZTProductCarouselCard product={item} index={index} />}
          />
        </View>
      </Sample>
      <Sample name="ContentCardView, ContentCardsTimer, ContentCardsProgressBar, FlashSaleTimer">
        <ContentCardView selectedProducts={[sampleProducts.cheaper]} />
        <ContentCardsTimer contentcard={{ ...card, end_time: soon }} />
        <ContentCardsProgressBar
          contentcard={{ ...card, metric_type: 'item_quantity', target_value: 12 }}
          selectedProduct={{ quantity: 3, format: 'piraso' }}
        />
        <FlashSaleTimer targetDateTime={end} />
      </Sample>
      <Sample name="CustomHeaderViewSkeleton, SponsoredProductBackground">
        <CustomHeaderViewSkeleton />
        <SponsoredProductBackground width="100%" height={80} />
      </Sample>
    </>
  );
};

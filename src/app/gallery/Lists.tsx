import { useState } from 'react';
import { Text, View } from 'react-native';
import { Product } from '@/catalog/components/card/Product';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { sampleProducts } from './sampleProducts';

const { discounted, withCoins, soldOut, longName, lowInStock } = sampleProducts;
const kinds = [discounted, withCoins, soldOut, longName, lowInStock];

const products = Array.from({ length: 500 }, (_, index) => {
  const kind = kinds[index % kinds.length]!;
  return { ...kind, id: `${kind.id}-${index}`, price: (kind.price ?? 0) + index / 4 };
});

/** A long list, to try how it scrolls. */
export const Lists = () => {
  const [isFull, setIsFull] = useState(true);
  return (
    <View style={{ height: 600 }}>
      <ViewportTracker>
        <ZTFlatList
          data={isFull ? products : []}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <Product product={item} index={index} productCardStyles={{ marginBottom: 8 }} />
          )}
          testID="products"
          ListHeaderComponent={
            <ZTButton label="Fill or empty" onPress={() => setIsFull(!isFull)} textStyles={{ color: 'gray' }} />
          }
          ListEmptyComponent={<Text style={{ color: 'gray' }}>Nothing</Text>}
        />
      </ViewportTracker>
    </View>
  );
};

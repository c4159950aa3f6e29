import { View } from 'react-native';
import { ProductsList } from '@/catalog/components/lists/ProductsList';
import { withOutOfStockRow } from '@/catalog/rules/search/arrangeSearchProducts';
import { CustomList } from '@/contract/catalog';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const { soldOut, ...others } = sampleProducts;
const products = withOutOfStockRow([...Object.values(others), soldOut]);
const states = {
  loaded: products,
  loading: [],
  failed: [],
};

/** A list of products in each state: loading, loaded, empty and failed. */
export const ProductLists = () => (
  <>
    {Object.entries({ ...states, empty: [] }).map(([name, rows]) => (
      <Sample key={name} name={`ProductsList, ${name}`}>
        <View style={{ height: name === 'loaded' ? 900 : 420, marginHorizontal: -14 }}>
          <ProductsList
            products={rows}
            loaded={{ status: name === 'empty' ? 'loaded' : (name as keyof typeof states), reload: () => {} }}
            customListName={name === 'loaded' ? CustomList.SuperDeals : ''}
          />
        </View>
      </Sample>
    ))}
  </>
);

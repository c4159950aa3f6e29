import { createContext } from 'react';
import { CustomList } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { isSuggestionBlockScreen } from '@/goods/rules/products/orders';

/** What the cards of a list tell events about it. */
interface ProductListDetails {
  /** The screen from which the list was opened. */
  fromScreen?: string;
  customListName?: string;
  customListID?: string;
  /** Of a list that stands on the home as a block of products. */
  productBlockId?: string;
  /** Shows who else sells a product. Without it cards offer no way there. */
  showOtherSuppliers?: (product: ProductRecord) => void;
}

export const ProductListContext = createContext<ProductListDetails>({});

export const shouldAddSuggestionBlockParams = (
  { fromScreen, customListName }: ProductListDetails,
  screenName?: string,
) =>
  isSuggestionBlockScreen(fromScreen) ||
  isSuggestionBlockScreen(screenName) ||
  customListName === CustomList.SuggestionProductBlock;

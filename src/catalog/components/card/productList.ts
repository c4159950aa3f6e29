import { createContext } from 'react';
import { CustomList } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { isSuggestionBlockScreen } from '@/goods/rules/products/orders';

/** Details of a product list. The cards in the list send these details with their events. */
interface ProductListDetails {
  /** The screen from which the list was opened. */
  fromScreen?: string;
  customListName?: string;
  customListID?: string;
  /** The id of the list, if the list is a block of products on the home screen. */
  productBlockId?: string;
  /** Shows the other suppliers of a product. If it is missing, cards have no link to them. */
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

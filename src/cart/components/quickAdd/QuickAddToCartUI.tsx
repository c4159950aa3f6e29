import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';

export interface QuickAddToCartUIProps {
  /** With its `variants`, each a row of the sheet. */
  product: ProductRecord;
  /** Changes quantities that are in the cart already. */
  isAlreadyInCart?: boolean;
  isDiscoveryItem?: boolean;
  isUptradeAvailable?: boolean;
  current_screen_name?: string;
  previousScreen?: string;
  fromScreen?: string;
  searchText?: string;
  searchType?: string;
  selectedFilterTab?: string;
  customListName?: string;
  subCategory?: string;
  isPartOfCategoryCaptaincy?: boolean;
  productIndex?: number;
  productBlockId?: string;
  /** With what was saved, by product; with nothing when a question is asked first. */
  onClose?: (saved?: Readonly<Record<string, CartProductEntry>>) => void;
  /** Takes what was chosen, by product, before that question. */
  handleSelectedProducts?: (selected: Readonly<Record<string, ProductRecord>>) => void;
  onOpenDripQ?: () => void;
}

/** Sets the quantities of a product from its card in a list. Stands in a bottom sheet. */
export const QuickAddToCartUI = (_: QuickAddToCartUIProps) => null;

export interface MyTopItemsCategoryProps {
  /** Stands in the column of categories, whose width it takes. */
  isCategoriesShelf?: boolean;
  merchantId?: string;
}

/** Leads to the products that the store orders most. */
export const MyTopItemsCategory = (_: MyTopItemsCategoryProps) => null;

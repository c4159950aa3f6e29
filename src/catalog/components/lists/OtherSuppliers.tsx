import { type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { Product } from '@/catalog/components/card/Product';
import { ProductListContext } from '@/catalog/components/card/productList';
import { NotifyFlash } from '@/catalog/components/notify/NotifyFlash';
import { getRelatedProducts } from '@/catalog/requests/relatedProducts';
import { withOutOfStockRow } from '@/catalog/rules/search/arrangeSearchProducts';
import { orderOtherSuppliers } from '@/catalog/rules/search/orderOtherSuppliers';
import { SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import { texts } from '@/catalog/texts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ProductRecord } from '@/contract/records/product';
import { useLoad } from '@/services/requests/useLoad';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { ProductsVerticalList } from './ProductsVerticalList';

interface OtherSuppliersBottomSheetProps {
  /** The product whose suppliers are compared. */
  product: ProductRecord;
  selectedTab?: string;
  onClose: () => void;
}

const highest = 600;

/** Compares the prices of all suppliers for one product. The sheet is open as long as it is rendered. */
const OtherSuppliersBottomSheet = ({ product, selectedTab, onClose }: OtherSuppliersBottomSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  useEffect(() => showBottomSheetByRef(sheet), []);
  const { product_template_id = '', merchant_id: merchantId } = product;
  const related = useLoad(() => getRelatedProducts(product_template_id), product_template_id || false);
  const rows = withOutOfStockRow(orderOtherSuppliers({ products: related.data ?? [], merchantId, selectedTab }));
  const height = Math.min(highest, Math.max(rows.length, 2) * 160 + 120);
  const close = () => closeBottomSheetByRef(sheet);
  return (
    <ZTBottomSheet
      ref={sheet}
      maxHeight={height}
      isDraggable={height < highest}
      hasDraggableIcon={false}
      showCloseButton={false}
      onVisibilityUpdateCallback={onClose}
    >
      <SheetHeading title={texts.COMPARE_PRICES} onClose={close} />
      <ProductsVerticalList
        products={rows}
        loaded={related}
        renderItem={(offer, index) => (
          <Product
            product={offer}
            index={index}
            searchQuery={`product_template_id: ${product_template_id}`}
            highlightSponsoredProducts={false}
            showMerchant
            isSearch
            searchType={SEARCH_TYPES.UNIVERSAL}
            // The notice about a sold-out offer is shown over the sheet.
            onPressProductItem={offer.isTotalOutOfStock ? undefined : close}
            popupName={popUpNames.OtherSuppliersBottomSheet}
          />
        )}
      />
      <NotifyFlash />
    </ZTBottomSheet>
  );
};

/** Each card inside this component can show the other suppliers of its product. All cards share one sheet. */
export const OtherSuppliers = ({ selectedTab, children }: { selectedTab?: string; children: ReactNode }) => {
  const list = useContext(ProductListContext);
  const [product, setProduct] = useState<ProductRecord>();
  const withSheet = useMemo(
    () => ({
      ...list,
      showOtherSuppliers: (wanted: ProductRecord) => {
        setProduct(wanted);
        const current_screen_name = screenHistory().currentScreen;
        click_button({ parameters: { button_name: ButtonNames.VIEW_IN_OTHER_SUPPLIERS, current_screen_name } });
        view_popup({ parameters: { popup_name: popUpNames.OtherSuppliersBottomSheet } });
      },
    }),
    [list],
  );
  return (
    <>
      <ProductListContext.Provider value={withSheet}>{children}</ProductListContext.Provider>
      {product ? (
        <OtherSuppliersBottomSheet product={product} selectedTab={selectedTab} onClose={() => setProduct(undefined)} />
      ) : null}
    </>
  );
};

import { type ReactElement, useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { SpcProduct as ChallengeProduct } from '@/contract/records/priceChallenge';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import type { useValuroSearch } from '@/rewards/challenge/requests/useValuroSearch';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SpcProduct } from './SpcProduct';
import { ValuroEditBottomSheet } from './ValuroEditBottomSheet';
import { ValuroViewBottomSheet } from './ValuroViewBottomSheet';

interface PriceListProps {
  search: ReturnType<typeof useValuroSearch>;
  screenName: string;
  header?: ReactElement;
  testIdPrefix: string;
}

/** Until the owner searches, only this many products have a button to add a price. */
const offered = 3;
const popup_name = popUpNames.ValuroBottomSheet;

/** A list of products with their prices in stores. */
export const PriceList = ({ search, screenName, header, testIdPrefix }: PriceListProps) => {
  const { query, pages, products } = search;
  const [product, setProduct] = useState<ChallengeProduct>();
  const viewSheet = useRef<BottomSheet>(null);
  const editSheet = useRef<BottomSheet>(null);
  const sheets = { VIEW: viewSheet, EDIT: editSheet };
  const [open] = useState(() => {
    const openAs = (mode: keyof typeof sheets) => (chosen: ChallengeProduct) => {
      setProduct(chosen);
      view_popup({ parameters: { popup_name, product_id: chosen.id, mode, current_screen_name: screenName } });
      showBottomSheetByRef(sheets[mode]);
    };
    return { view: openAs('VIEW'), edit: openAs('EDIT') };
  });
  const report = (button_name: string) =>
    click_button({ parameters: { popup_name, button_name, current_screen_name: screenName } });
  return (
    <>
      <LoadedList
        loaded={pages}
        data={products}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={header}
        renderItem={({ item, index }) => (
          <SpcProduct
            product={item}
            forceDisplayPrice={index < offered && isEmpty(query)}
            onViewPriceDetails={open.view}
            onAddPriceDetails={open.edit}
            testIdPrefix={testIdPrefix}
            screenName={screenName}
          />
        )}
        empty={<ZTEmptyList title={texts.VL_EMPTY_ITEM_TITLE} message={texts.VL_EMPTY_ITEM_DESC} />}
        failedText={appStrings.PRODUCTS_NOT_LOADED}
      />
      <ValuroViewBottomSheet
        sheetRef={viewSheet}
        product={product}
        onSubmit={() => report(ButtonNames.DONE)}
        onPressEdit={() => {
          report(ButtonNames.EDIT_ICON);
          showBottomSheetByRef(editSheet);
        }}
        screenName={screenName}
      />
      <ValuroEditBottomSheet
        sheetRef={editSheet}
        product={product}
        onProductUpdated={(updated) => {
          closeBottomSheetByRef(editSheet);
          setProduct(updated);
          showBottomSheetByRef(viewSheet);
        }}
        screenName={screenName}
      />
    </>
  );
};

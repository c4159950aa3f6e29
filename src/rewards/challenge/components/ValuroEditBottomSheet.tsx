import type { RefObject } from 'react';
import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { SpcProduct } from '@/contract/records/priceChallenge';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetCross } from './SheetCross';
import { ValuroAddPrice } from './ValuroAddPrice';

interface ValuroEditBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  product?: SpcProduct;
  onProductUpdated: (product: SpcProduct) => void;
  /** Runs only if the owner closes the sheet by the close icon. */
  onClose?: () => void;
  screenName: string;
}

const testIdPrefix = ids.VALURO_ADD_OR_EDIT_PRICE_BOTTOM_SHEET_PREFIX;

/** Asks the owner to add or change the store's price of a product. */
export const ValuroEditBottomSheet = ({
  sheetRef,
  product,
  onProductUpdated,
  onClose,
  screenName: current_screen_name,
}: ValuroEditBottomSheetProps) => {
  const close = () => {
    const about = { popup_name: popUpNames.ValuroBottomSheet, button_name: ButtonNames.CLOSE };
    click_popup_button({ parameters: { ...about, current_screen_name } });
    closeBottomSheetByRef(sheetRef);
    onClose?.();
  };
  return (
    <FittingSheet sheetRef={sheetRef} title={texts.ADD_YOUR_PRICE} testID={testIdPrefix}>
      <SheetCross onPress={close} testID={testIdPrefix + ids.CLOSE_ICON_BTN} />
      {product && (
        <ValuroAddPrice
          isBottomSheet
          product={product}
          onProductUpdated={onProductUpdated}
          testIdPrefix={testIdPrefix}
        />
      )}
    </FittingSheet>
  );
};

import { useCallback, useRef, useState } from 'react';
import { popUpNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { TOC_CHECKOUT_PROMO } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import {
  closeBottomSheetByRef,
  showBottomSheetByRef,
  triggerBottomSheetViewState,
} from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { offerEvents } from './offerEvents';
import { openOffer } from './openOffer';
import { TOCCheckoutBottomSheet } from './TOCCheckoutBottomSheet';
import { TOCCheckoutPromoModal } from './TOCCheckoutPromoModal';
import { TOCQuestionnaireBottomSheet } from './TOCQuestionnaireBottomSheet';

const { TOC_POPUP_MODAL, TOC_QUESTIONNARIE_BOTTOM_SHEET } = storageKeys;

interface OfferPopUpsProps {
  voucher: VoucherRecord;
  screenName: string;
  primaryCTAText?: string;
  secondaryCTAText?: string;
}

/**
 * When the owner enters the screen, a pop-up or a sheet offers a quick checkout. The pop-up and the sheet each open
 * only once on a phone.
 */
export const OfferPopUps = ({ voucher, screenName, ...labels }: OfferPopUpsProps) => {
  const [shown, setShown] = useState<'popUp' | 'sheet'>();
  const questions = useRef<BottomSheet>(null);
  const hasQuestion =
    getVoucherFMCGMeta(voucher)?.promo_modal?.modal_type === TOC_CHECKOUT_PROMO.QUESTIONNAIRE_MODAL_TYPE;

  const offer = useCallback(() => {
    const mark = hasQuestion ? TOC_QUESTIONNARIE_BOTTOM_SHEET : TOC_POPUP_MODAL;
    if (keyValueStore.getBoolean(mark)) return;
    keyValueStore.set(mark, true);
    triggerBottomSheetViewState(() => setShown(hasQuestion ? 'sheet' : 'popUp'), hasQuestion ? 1500 : 1000);
  }, [hasQuestion]);
  useScreenFocusEffect(offer);

  const close = () => setShown(undefined);
  const checkOut = () => {
    close();
    openOffer(voucher);
  };
  const ask = () => {
    close();
    triggerBottomSheetViewState(() => showBottomSheetByRef(questions), 1000);
    offerEvents(voucher, screenName, popUpNames.CHECKOUT_POPUP_CHOICES).tellShown();
  };
  return (
    <>
      <TOCCheckoutPromoModal
        {...labels}
        showModal={shown === 'popUp'}
        setShowModal={close}
        activeTOCCheckoutVoucher={voucher}
        promoTimer={voucher.promoTimer}
        onPressPrimaryButton={checkOut}
        screenName={screenName}
      />
      {shown === 'sheet' && (
        <TOCCheckoutBottomSheet
          activeTOCCheckoutVoucher={voucher}
          onPressPrimaryCTA={checkOut}
          onCloseModal={ask}
          screenName={screenName}
        />
      )}
      {hasQuestion && (
        <ZTBottomSheet ref={questions}>
          <TOCQuestionnaireBottomSheet
            activeTOCCheckoutVoucher={voucher}
            onSelectOption={() => closeBottomSheetByRef(questions, 500)}
            screenName={screenName}
          />
        </ZTBottomSheet>
      )}
    </>
  );
};

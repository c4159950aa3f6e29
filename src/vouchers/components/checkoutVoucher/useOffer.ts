import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { endOffer } from './openOffer';

/** Gets what ends the offer everywhere, once its countdown is over. */
export type OnTimerEnd = (end: () => void) => void;

/** The checkout voucher that is offered now, until its countdown ends here. */
export const useOffer = (onTimerEnd?: OnTimerEnd) => {
  const voucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  const [isOver, setOver] = useState(false);
  const id = voucher?.promotion_id;
  useEffect(() => {
    if (id) setOver(false);
  }, [id]);
  useScreenFocusEffect(
    useCallback(() => {
      if (isOver) endOffer();
    }, [isOver]),
  );
  const hide = useCallback(() => setOver(true), []);
  return { voucher: isOver ? null : voucher, onTimerEnd: onTimerEnd ?? hide };
};

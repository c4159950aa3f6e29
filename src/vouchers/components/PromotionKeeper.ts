import { useEffect } from 'react';
import { keepPromotions } from '@/vouchers/requests/keepPromotions';

/** Keeps prices right while an owner is signed in. */
export const PromotionKeeper = () => {
  useEffect(keepPromotions, []);
  return null;
};

import { useEffect } from 'react';
import { keepPromotions } from '@/vouchers/requests/keepPromotions';

/** Keeps promotions and prices up to date while an owner is signed in. */
export const PromotionKeeper = () => {
  useEffect(keepPromotions, []);
  return null;
};

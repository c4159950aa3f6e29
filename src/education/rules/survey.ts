import type { PRODUCT_BRANDS } from '@/contract/offeredBrands';
import { formatCurrentLocalDate } from '@/core/values/dates';

export type BrandProducts = (typeof PRODUCT_BRANDS)[number];

/** Whether to ask a new owner which brands the store sells. Until `lastDay`, about one owner in three is asked. */
export const isSurveyDrawn = (lastDay: string, draw = Math.random()) =>
  formatCurrentLocalDate() <= lastDay && Math.round(draw * 10) / 10 <= 0.3;

/** The part of the answer that the device stores. */
export const surveyRecord = (ticked: readonly BrandProducts[]) => ({
  isSurveyAnswered: true,
  productIds: ticked.flatMap(({ relatedMotherProductIds }) => relatedMotherProductIds),
});

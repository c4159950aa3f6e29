import type { PRODUCT_BRANDS } from '@/contract/offeredBrands';
import { formatCurrentLocalDate } from '@/core/values/dates';

export type BrandProducts = (typeof PRODUCT_BRANDS)[number];

/** Whether a new owner is asked for the brands of the store: about every third, until that day. */
export const isSurveyDrawn = (lastDay: string, draw = Math.random()) =>
  formatCurrentLocalDate() <= lastDay && Math.round(draw * 10) / 10 <= 0.3;

/** What is kept of the answer. */
export const surveyRecord = (ticked: readonly BrandProducts[]) => ({
  isSurveyAnswered: true,
  productIds: ticked.flatMap(({ relatedMotherProductIds }) => relatedMotherProductIds),
});

import type { PRODUCT_BRANDS } from '@/contract/offeredBrands';
import { formatCurrentLocalDate } from '@/core/values/dates';

export type BrandProducts = (typeof PRODUCT_BRANDS)[number];

/**
 * True if the app asks a new owner which brands the store sells. Until `lastDay`, it asks roughly a third of the new
 * owners, chosen at random. After `lastDay`, it asks nobody.
 */
export const isSurveyDrawn = (lastDay: string, draw = Math.random()) =>
  formatCurrentLocalDate() <= lastDay && Math.round(draw * 10) / 10 <= 0.3;

/** The part of the answer that the device stores. */
export const surveyRecord = (ticked: readonly BrandProducts[]) => ({
  isSurveyAnswered: true,
  productIds: ticked.flatMap(({ relatedMotherProductIds }) => relatedMotherProductIds),
});

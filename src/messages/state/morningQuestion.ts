import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { formatUtcDate } from '@/core/values/dates';
import { isSevenAmDeals } from '@/core/values/screenTests';
import { dripCollection } from './dripCollection';

/**
 * True if the owner must answer a question before products of the morning deals go into the cart. This happens once a
 * day.
 */
export const isMorningQuestionDue = (screenName?: string) =>
  Boolean(dripCollection.get().collection?.length) &&
  isSevenAmDeals(screenName) === 1 &&
  keyValueStore.get(storageKeys.SEVEN_AM_DEALS_DRIP_QUESTION) !== formatUtcDate();

export const noteMorningAnswer = () => keyValueStore.set(storageKeys.SEVEN_AM_DEALS_DRIP_QUESTION, formatUtcDate());

import type { StoredTopUpCategory, TopUpOption } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { parseJSONArrayString } from '@/core/values/json';
import {
  getInPageVisibleTopUpOptions,
  getVisibleTopUpOptions,
  isQRPHCategory,
  modifyTopUpOptions,
  type ReadTopUpCategory,
  type TopUpItem,
} from '@/wallet/rules/topUpOptions';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const { CASH_PAYMENT_KAY_SHIPPER, EWALLETS, INSTRUCTIONS } = TOPUP_CATEGORIES;

interface TopUpSection {
  title: string;
  tagLabel?: string;
  data: readonly TopUpItem[];
}

const isShown = ({ categoryId }: StoredTopUpCategory, isWithoutDeliveries: boolean) =>
  !(isWithoutDeliveries && categoryId === CASH_PAYMENT_KAY_SHIPPER);

/** The visible groups of ways to top up, each with only its visible options. */
export const readCategories = (stored: readonly StoredTopUpCategory[], isWithoutDeliveries: boolean) =>
  getVisibleTopUpOptions(stored, 'isVisible')
    .filter((category) => isShown(category, isWithoutDeliveries))
    .map((category): ReadTopUpCategory => {
      const { inPageOptions } = getInPageVisibleTopUpOptions(parseJSONArrayString<TopUpOption>(category.options));
      return { ...category, options: inPageOptions };
    });

/** The ways to top up, grouped into the sections of their page. */
export const topUpSections = (categories: readonly ReadTopUpCategory[]): TopUpSection[] => {
  const [rightAway, others] = modifyTopUpOptions(categories);
  if (!rightAway || !others) return [];
  const listed = new Set(rightAway.data.map(({ heading }) => heading));
  const eWallets = categories.find(({ categoryId }) => categoryId === EWALLETS)?.options ?? [];
  const byCode = categories.find(
    ({ categoryId, categoryIsEnabled }) => categoryIsEnabled && categoryId === INSTRUCTIONS,
  );
  const data = [...others.data];
  if (byCode) {
    const afterRider = data.findIndex(({ categoryId }) => categoryId === CASH_PAYMENT_KAY_SHIPPER) + 1;
    data.splice(afterRider, 0, { ...byCode, heading: byCode.categoryTitle, subheading: byCode.categorySubHeading });
  }
  return [
    {
      ...rightAway,
      tagLabel: texts.ALL_DAY,
      data: [
        ...rightAway.data,
        ...eWallets.filter(({ heading, category_id }) => !listed.has(heading) && !isQRPHCategory(category_id)),
      ],
    },
    { ...others, data },
  ];
};

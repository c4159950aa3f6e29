import type { StoredTopUpCategory, TopUpCategory, TopUpOption } from '@/contract/records/topUp';
import { TOPUP_CATEGORIES, TOPUP_OPTIONS } from '@/contract/topUps';
import { parseJSONArrayString } from '@/core/values/json';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { toBoolean } from '@/core/values/typeTests';
import { topUpTexts as texts } from '@/wallet/topUpTexts';
import { QRPhTopUpOptionData, TopUpOptonsRevampData } from './topUpData';

const { EWALLETS, BANK_ACCOUNT_ONLINE, CASH_PAYMENT_KAY_SHIPPER, OVER_THE_COUNTER, QRPH } = TOPUP_CATEGORIES;

/** A group of ways to top up. Its `options` are a list here, but JSON text in the stored group. */
export type ReadTopUpCategory = Omit<StoredTopUpCategory, 'options'> & { options: readonly TopUpOption[] };

/** A row in the list of ways to top up. It is one way, or a whole group. */
export type TopUpItem = Partial<TopUpOption> & Partial<ReadTopUpCategory> & { heading: string };

const inOrder = <T extends { display_order?: number }>(entries?: readonly T[]) => orderBy(entries, ['display_order']);

/**
 * Turns the service's groups into the form that the app stores, and sorts them. If a group is switched off, its options
 * are switched off, too.
 */
export const toStoredCategories = (categories: readonly TopUpCategory[]): StoredTopUpCategory[] =>
  inOrder(categories).map((category) => ({
    categoryId: toNumber(category.category_id),
    categoryIsEnabled: toBoolean(category.category_is_enabled),
    categoryTitle: category.category_title ?? '',
    categorySubHeading: category.category_subheading ?? '',
    options: JSON.stringify([
      ...(toNumber(category.category_id) === EWALLETS ? [QRPhTopUpOptionData] : []),
      ...inOrder(category.options).map((option) => ({
        ...option,
        category_id: toNumber(option.category_id),
        is_enabled: toBoolean(category.category_is_enabled ?? true) && toBoolean(option.is_enabled),
        is_visible: toBoolean(option.is_visible),
      })),
    ]),
    imageSource: category.image_source ?? '',
    iconColor: category.icon_color ?? '',
    isVisible: toBoolean(category.is_visible),
    displayOrder: category.display_order ?? 0,
    subHeadingImages: JSON.stringify(category.subheading_image ? category.subheading_image.split(',') : ''),
  }));

/** The options of a group. If they are still JSON text, this parses them. */
export const getTopUpOptions = (
  categories: readonly (StoredTopUpCategory | ReadTopUpCategory)[],
  categoryId: number,
): readonly TopUpOption[] =>
  parseJSONArrayString<TopUpOption>(categories.find((category) => category.categoryId === categoryId)?.options);

export const getVisibleTopUpOptions = <T extends object>(list: readonly T[], field: keyof T) =>
  list.filter((entry) => entry[field] === true);

/** Separates the visible options of a group from the hidden ones. */
export const getInPageVisibleTopUpOptions = (options: readonly TopUpOption[]) => ({
  inPageOptions: options.filter(({ is_visible }) => is_visible),
  otherOptions: options.filter(({ is_visible }) => !is_visible),
});

export const isQRPHCategory = (categoryId?: number) => categoryId === QRPH;

const withFees: readonly (string | undefined)[] = [TOPUP_OPTIONS.M_LHUILLIER, TOPUP_OPTIONS.CEBUANA_LHUILLIER];

/** Groups the ways to top up into the sections of the page. */
export const modifyTopUpOptions = (categories: readonly ReadTopUpCategory[] = []) => {
  const enabled = (id: number) => categories.find((one) => one.categoryIsEnabled && one.categoryId === id);
  const asRow = (category: ReadTopUpCategory | undefined, heading: string): TopUpItem[] =>
    category ? [{ ...category, heading, subheading: category.categorySubHeading }] : [];
  const others: TopUpItem[] = [
    ...asRow(enabled(BANK_ACCOUNT_ONLINE), texts.LINK_A_BANK_ACCOUNT),
    ...asRow(enabled(CASH_PAYMENT_KAY_SHIPPER), texts.CASH_FROM_RIDER),
    ...(enabled(OVER_THE_COUNTER)?.options ?? []).map((option) => ({
      ...option,
      heading: option.heading ?? '',
      subheading: withFees.includes(option.heading) ? texts.INSTANT_TOP_UP_MAARING_WITH_FEES : option.subheading,
    })),
  ];
  const gcash = categories
    .find(({ categoryId }) => categoryId === EWALLETS)
    ?.options.find(({ heading, is_visible }) => heading === TOPUP_OPTIONS.GCASH && is_visible === true);
  return TopUpOptonsRevampData.map((section) => {
    if (!section.data.length) return { ...section, data: others };
    const data: readonly TopUpItem[] = gcash ? [gcash, ...section.data.slice(1)] : section.data;
    return { ...section, data };
  });
};

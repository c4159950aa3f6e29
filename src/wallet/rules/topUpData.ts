import type { TopUpCategory, TopUpOption } from '@/contract/records/topUp';
import { CALCULATE_ON, TOPUP_CATEGORIES, TOPUP_OPTIONS } from '@/contract/topUps';
import { sectionTexts } from '@/wallet/sectionTexts';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const { EWALLETS, BANK_ACCOUNT_ONLINE, CASH_PAYMENT_KAY_SHIPPER, QRPH } = TOPUP_CATEGORIES;
const tile = '#FFEBDF';

/** The option for QR Ph. The service doesn't list it, so the app adds it before all e-wallets. */
export const QRPhTopUpOptionData: TopUpOption = {
  category_id: QRPH,
  heading: sectionTexts.QRPH,
  subheading: texts.QRPH_SUBHEADING,
  image_source: '',
  icon_color: tile,
  is_visible: true,
  is_enabled: true,
};

const gcash: TopUpOption = {
  category_id: EWALLETS,
  heading: TOPUP_OPTIONS.GCASH,
  subheading: texts.GCASH_SUBHEADING,
  image_source: '',
  icon_color: tile,
  is_visible: true,
  is_enabled: true,
  display_order: 1,
  min_amount: 100,
  max_amount: 50_000,
  calculate_on: CALCULATE_ON.NEVER,
};

const category = (
  category_id: number,
  category_title: string,
  category_subheading: string,
  options: readonly TopUpOption[] = [],
): TopUpCategory => ({
  category_id,
  category_title,
  category_subheading,
  category_is_enabled: true,
  is_visible: true,
  display_order: category_id,
  icon_color: tile,
  options,
});

/** The built-in ways to top up. They are used until the service has sent its own. */
export const TopUpData: readonly TopUpCategory[] = [
  category(EWALLETS, texts.EWALLET, texts.GCASH_SUBHEADING, [gcash]),
  category(BANK_ACCOUNT_ONLINE, texts.BANK, texts.BANK_SUBHEADING),
  category(CASH_PAYMENT_KAY_SHIPPER, texts.CASH, texts.CASH_SUBHEADING),
];

/** The groups of the ways to top up. The last group gets its options from the service. */
export const TopUpOptonsRevampData: readonly { title: string; tagLabel?: string; data: readonly TopUpOption[] }[] = [
  { title: texts.RIGHT_AWAY, data: [gcash, QRPhTopUpOptionData] },
  { title: texts.OTHER_WAYS, data: [] },
];

import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';

type Offer = readonly [trigger: string, offered: readonly string[]];

/**
 * Each row has a mother product and the products of its cashback bundle. If the mother product is in the cart, the app
 * offers the bundle.
 */
const offers: readonly Offer[] = envConfig.production
  ? [
      ['84', ['110', '6712', '2931']],
      ['110', ['1063', '414', '620']],
      ['620', ['476', '1482', '797']],
      ['804', ['414', '415', '110']],
      ['1245', ['3861', '421', '955']],
      ['1483', ['1475', '1478', '1474']],
      ['258', ['1790']],
      ['1583', ['137']],
      ['3505', ['27']],
      ['1712', ['1732']],
      ['2362', ['744']],
    ]
  : [
      ['3557', ['3553', '487', '446']],
      ['486', ['447', '1014', '787']],
      ['3366', ['233', '303', '309']],
    ];

/** @public */
export const ADD_TO_CART_UPTRADE_MP_IDS = offers.map(([trigger]) => trigger);
export const ADD_TO_CART_UPTRADE_MP_IDS_MAPPING: Readonly<Record<string, readonly string[]>> =
  Object.fromEntries(offers);

/** The cashback for a bundle, in pesos. */
export const ATC_UPTRADE_BUNDLE_REBATE_VALUE = 40;
/** Marks a bundle's entry in the cart. The entry's id is the supplier, this text and the product, joined by "#". */
export const ATC_UPTRADE_ITEM_TYPE = 'uptrade_bundle';

/** The value of `promotion` in add-to-cart events, if the product was recommended and has a promotion. */
export const RECO_PROMO = 'reco_promo';

/** True for the cart entry of a cashback bundle. All other entries are products. */
export const isItemUptradeBundle = ({ itemType }: Pick<ProductRecord, 'itemType'>) =>
  itemType === ATC_UPTRADE_ITEM_TYPE;

/** The id of the cashback bundle that is offered for this product. */
export const uptradeBundleId = ({ merchant_id = '', product_template_id = '' }: Partial<ProductRecord>) =>
  [merchant_id, ATC_UPTRADE_ITEM_TYPE, product_template_id].join('#');

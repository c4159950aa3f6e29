import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { isZentaroFMCGById } from '@/catalog/rules/merchants/merchantHelpers';
import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';

/** What a pack earns. Other suppliers than the maker give no coins. */
export const BonusCoinView = ({ product }: { product: ProductRecord }) =>
  isZentaroFMCGById(product.merchant_id) ? <BonusCoins product={product} option={BonusCoinSource.ORDERING} /> : null;

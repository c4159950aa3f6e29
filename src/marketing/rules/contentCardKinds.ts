import { ContentCardType } from '@/contract/catalog';
import type { ContentCardRecord } from '@/contract/records/marketingTool';

type Card = Partial<ContentCardRecord> | null | undefined;

const isOfKind = (kind: string) => (card: Card) => card?.type === kind;

export const isPriceUpCard = isOfKind(ContentCardType.PRICE_UP);
export const isPriceDownCard = isOfKind(ContentCardType.PRICE_DOWN);
export const isPriceMovementCard = (card: Card) => isPriceUpCard(card) || isPriceDownCard(card);
export const isFlashSaleContentCard = isOfKind(ContentCardType.FLASH_SALE);
export const isSevenAmFlashSaleContentCard = isOfKind(ContentCardType.SEVEN_AM_FLASH_SALE);
export const isConfigContentCard = isOfKind(ContentCardType.CONFIG);
export const isSupplierContentCard = isOfKind(ContentCardType.SUPPLIER_VOUCHER);
export const isPillContentCard = isOfKind(ContentCardType.PILL);

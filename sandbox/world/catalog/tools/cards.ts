import { ContentCardType, TYPES } from '@/contract/catalog';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { inLanguage, type Words } from '../../../settings';
import { toCentavo } from '../../money';
import type { World } from '../../world';
import { ended, firstProductsOf, listed, makeTool, running } from './tool';

/** Short messages that the app shows on products, such as a new price or a sale. */
export const cardsIn = (world: World): MarketingToolRecord[] => {
  const card = (id: string, type: string, words: Words, fields: MarketingToolRecord, when = running) => {
    const text = inLanguage(world, words);
    return makeTool(
      world,
      when,
      { id, type: TYPES.CONTENT_CARD, name: text, ...fields },
      {
        content_card_type: type,
        body_text: text,
        body_text_color: '#8A5600',
        content_card_bg_color: '#FFF4DC',
        header_text: text,
        header_text_color: '#8A5600',
        ele1: 'icon',
        content_card_element1_icon: 'tag',
        is_static: true,
      },
    );
  };
  /** A product whose price has changed, with its old price. The old price is the current price times `factor`. */
  const moved = (brand: string, factor: number) =>
    firstProductsOf(world, '1', [brand], 1).map((product) => ({
      id: product.id,
      priority: 1,
      dynamic_value: String(toCentavo(product.price * factor)),
    }));
  return [
    card('351', ContentCardType.PRICE_UP, ['Tumaas ang presyo', 'Higher price'], { ids: moved('Karnela', 0.95) }),
    card('352', ContentCardType.PRICE_DOWN, ['Bumaba ang presyo', 'Lower price'], { ids: moved('Buhokay', 1.1) }),
    card(
      '353',
      ContentCardType.PRICE_DOWN,
      ['Bumaba ang presyo', 'Lower price'],
      { ids: moved('Ngitiko', 1.2) },
      ended,
    ),
    card('354', ContentCardType.SEVEN_AM_FLASH_SALE, ['7 AM deal', '7 AM deal'], {}),
    card(
      '355',
      ContentCardType.SUPPLIER_VOUCHER,
      ['Libreng delivery ng Kanto Supply', 'Free delivery from Kanto Supply'],
      {
        merchant: '2',
        ids: listed(firstProductsOf(world, '2', ['Kapehan', 'Sabawan'])),
      },
    ),
    card('356', ContentCardType.CONFIG, ['Bagong timpla', 'New recipe'], {
      ids: listed(firstProductsOf(world, '1', ['Tunara'])),
    }),
  ];
};

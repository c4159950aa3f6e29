import type { Page } from '@playwright/test';
import type { CartProductEntry } from '../../src/contract/records/cart';
import type { ProductRecord } from '../../src/contract/records/product';
import type { Sandbox } from './sandbox';

/**
 * Puts products or packs into the cart. The app shows them when the page opens next. `lines` holds the quantity for
 * each id. Returns the cart's entries.
 */
export const fillCart = async (page: Page, sandbox: Sandbox, lines: Readonly<Record<string, number>>) => {
  const objProductList: Record<string, CartProductEntry> = {};
  for (const [id, quantity] of Object.entries(lines)) {
    const { stock, wholesale, ...product } = await sandbox.update('products', id, {});
    const birth = String(Date.now());
    const marks = { cart_item_birth: birth, fromCashbackBundle: false };
    objProductList[id] = {
      quantity,
      amount: Math.round(product.price * quantity * 100) / 100,
      productInfo: {
        ...product,
        quantity,
        ...marks,
      } as ProductRecord,
      merchant_id: product.merchant_id,
      addedAt: birth,
      ...marks,
    };
  }
  const saved = `s${JSON.stringify({ objProductList })}`;
  // Store the cart when the next page opens, because an open page overwrites the stored cart when it closes.
  await page.addInitScript(
    ([cart, mark]) => {
      if (sessionStorage.getItem(mark)) return;
      sessionStorage.setItem(mark, 'filled');
      sessionStorage.setItem('storeline:root.myCart', cart);
    },
    [saved, `cart ${Date.now()}`] as const,
  );
  return Object.values(objProductList);
};

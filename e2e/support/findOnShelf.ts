import type { Page } from '@playwright/test';
import { scrollTo } from './scrollTo';

/** Scrolls the open shelf down to a product. Returns the button that adds this product to the cart. */
export const findOnShelf = async (page: Page, name: string) => {
  await page.getByTestId('shelf-checkout-btn').waitFor();
  const card = page.getByText(name.replace(/ (?=\S+$)/, '\u00a0')).first();
  await scrollTo(page, card);
  return card.locator('xpath=ancestor::*[.//*[text()="Idagdag"]][1]').getByText('Idagdag', { exact: true });
};

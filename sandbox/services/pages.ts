import { pagePaths } from '@/contract/pages';
import { restPaths } from '@/contract/restPaths';
import type { Service } from '../service';

/** A page in the colours of the app, readable on a phone. */
export const page = (title: string, ...paragraphs: string[]) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title>
<style>
  body { margin: 0; padding: 20px 16px 40px; font: 16px/1.55 Poppins, system-ui, sans-serif; color: #17131b; background: #fff }
  h1 { margin: 0 0 16px; font-size: 24px; line-height: 1.35 }
  p { margin: 0 0 14px; max-width: 36em; color: #4a4353 }
  button { width: 100%; min-height: 52px; margin-top: 10px; border: 0; border-radius: 10px; font: 600 16px Poppins, system-ui, sans-serif; color: #fff; background: #c93905 }
  button.quiet { color: #c93905; background: #f0edef }
</style></head><body><h1>${title}</h1>${paragraphs.map((text) => (text.startsWith('<') ? text : `<p>${text}</p>`)).join('')}</body></html>`;

/** Tells the app in whose web view the page stands how the form ended. */
const close = (status: string, label: string, kind = '') => {
  const message = JSON.stringify(JSON.stringify({ command: 'close', status }));
  const send = `(window.ReactNativeWebView || window.parent).postMessage(${message}, '*')`;
  return `<button class="${kind}" onclick="${send.replaceAll('"', '&quot;')}">${label}</button>`;
};

const still = {
  [pagePaths.ZENTARO_TERMS]: page(
    'Terms of use',
    'You order stock and sell services for your own store, and you keep your code and your 4-digit password to yourself.',
    'Prices and delivery days are those you see when you confirm an order. You can cancel an order until it is packed.',
    'Store credit is paid back on the day that your bill names. A bill that is late blocks new credit until it is paid.',
  ),
  [pagePaths.ZENTARO_PRIVACY_POLICY]: page(
    'How we use your data',
    'We keep your name, your number, the place of your store and what you order, to deliver it and to keep your account safe.',
    'Your location is read only while you set the place of your store. Your contacts are read only when you pick a number.',
    'You can ask us for your data, and to delete it, at any time.',
  ),
  [pagePaths.HELP_DESK_URL]: page(
    'Help',
    'Call us every day from 7 AM to 7 PM. Have the number of your order at hand.',
  ),
  [pagePaths.MERCHANDISING_URL]: page(
    'Shelves that sell',
    'Put what people buy every day at eye level, and the newest packs behind the older ones.',
  ),
  [pagePaths.FB_URL]: page('The community', 'Store owners share here what sells, and help each other out.'),
  [pagePaths.FB_GROUP_LINK]: page('Join the group', 'Say in which town your store is, and somebody will let you in.'),
  [pagePaths.KYC_BASE_V2 + restPaths.KYC.VERIFICATION]: page(
    'Show us who you are',
    'Take a photo of your ID and one of yourself. We look at them within a day.',
  ),
  [pagePaths.UPGRADE_PROFILE_WEBFORM]: page(
    'Upgrade your account',
    'Send a photo of your ID and of your store. We look at them within a day.',
    close('processing', 'Send'),
    close('cancelled', 'Not now', 'quiet'),
  ),
};

/** The pages that the app opens in a web view. */
export default {
  pages: Object.fromEntries(Object.entries(still).map(([path, html]) => [path, () => html])),
} satisfies Service;

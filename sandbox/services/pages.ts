import { pagePaths } from '@/contract/paths/pages';
import type { RestCall, Service } from '../service';
import { inLanguage, type Words } from '../settings';
import type { World } from '../world/world';

/** Replaces the characters that have a meaning in HTML, so that the page shows the text as it is. */
export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * A web page in the app's colours and language. The space at the top is empty, because the app hides the top 30 pixels
 * of some pages.
 */
export const page = (world: World, title: Words | string, ...paragraphs: (Words | string)[]) => `<!doctype html>
<html lang="${inLanguage(world, ['fil', 'en'])}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${inLanguage(world, title)}</title>
<style>
  body { margin: 0; padding: 40px 16px; font: 16px/1.55 Poppins, system-ui, sans-serif; color: #17131b; background: #fff }
  h1 { margin: 0 0 16px; font-size: 24px; line-height: 1.35 }
  label { display: block; margin: 0 0 14px; color: #4a4353 }
  input:not([type=checkbox], [type=hidden]) { display: block; box-sizing: border-box; width: 100%; padding: 14px; font: inherit; border: 2px solid #cbc5c9; border-radius: 16px }
  [hidden] { display: none }
  p { margin: 0 0 14px; max-width: 36em; color: #4a4353 }
  button { width: 100%; min-height: 52px; margin-top: 10px; border: 0; border-radius: 10px; font: 600 16px Poppins, system-ui, sans-serif; color: #fff; background: #c93905 }
  button.quiet { color: #c93905; background: #f0edef }
</style></head><body><h1>${inLanguage(world, title)}</h1>${paragraphs
  .map((words) => inLanguage(world, words))
  .map((text) => (text.startsWith('<') ? text : `<p>${text}</p>`))
  .join('')}</body></html>`;

export type Content = [title: Words, ...paragraphs: Words[]];

const still: Record<string, Content> = {
  [pagePaths.ZENTARO_TERMS]: [
    ['Mga tuntunin', 'Terms of use'],
    [
      'Para sa sarili mong tindahan ang mga order at serbisyo rito. Huwag ibigay kahit kanino ang OTP at ang 4-digit password mo.',
      'You order stock and sell services for your own store, and you keep your code and your 4-digit password to yourself.',
    ],
    [
      'Ang presyo at araw ng delivery ay ang nakikita mo kapag kinumpirma mo ang order. Puwede mo itong kanselahin hangga’t hindi pa naka-pack.',
      'Prices and delivery days are those you see when you confirm an order. You can cancel an order until it is packed.',
    ],
    [
      'Bayaran ang utang sa araw na nasa bill. Kapag nahuli, hindi muna makakautang ulit hangga’t hindi ito nababayaran.',
      'Store credit is paid back on the day that your bill names. A bill that is late blocks new credit until it is paid.',
    ],
  ],
  [pagePaths.ZENTARO_PRIVACY_POLICY]: [
    ['Paano namin ginagamit ang data mo', 'How we use your data'],
    [
      'Itinatago namin ang pangalan, number, lugar ng tindahan at mga order mo, para maihatid ang mga ito at mapanatiling ligtas ang account mo.',
      'We keep your name, your number, the place of your store and what you order, to deliver it and to keep your account safe.',
    ],
    [
      'Binabasa lang ang lokasyon mo habang inilalagay mo ang lugar ng tindahan, at ang contacts mo kapag pumipili ka ng number.',
      'Your location is read only while you set the place of your store. Your contacts are read only when you pick a number.',
    ],
    [
      'Puwede mong hingin ang data mo, o ipabura ito, anumang oras.',
      'You can ask us for your data, and to delete it, at any time.',
    ],
  ],
  [pagePaths.HELP_DESK_URL]: [
    ['Tulong', 'Help'],
    [
      'Tumawag araw-araw, 8 AM hanggang 7 PM. Ihanda ang number ng order mo.',
      'Call us every day from 8 AM to 7 PM. Have the number of your order at hand.',
    ],
  ],
  [pagePaths.CREDIT_CARD_FAQS_URL]: [
    ['Pagbabayad gamit ang card', 'Paying by card'],
    [
      'Tumatanggap kami ng Visa, Mastercard at JCB. May maliit na fee, na makikita mo bago ka magbayad.',
      'We take Visa, Mastercard and JCB. There is a small fee, which you see before you pay.',
    ],
    [
      'Kapag kinansela ang order, ibinabalik ang buong bayad sa card.',
      'When an order is cancelled, all that was paid goes back to the card.',
    ],
  ],
  [pagePaths.KALYO_PLUS_EDUC_URL]: [
    ['Paano buksan ang Kalyo Plus', 'How to open Kalyo Plus'],
    [
      'Kumpletuhin ang profile ng tindahan at tanggapin ang unang order mo. Sa susunod na araw, puwede ka nang magbenta ng load at tumanggap ng bayad sa bills.',
      "Complete your store's profile and receive your first order. From the next day on you can sell load and take payments for bills.",
    ],
  ],
  [pagePaths.MERCHANDISING_URL]: [
    ['Istanteng mabenta', 'Shelves that sell'],
    [
      'Ilagay sa tapat ng mata ang binibili araw-araw, at sa likod ang mga bagong dating.',
      'Put what people buy every day at eye level, and the newest packs behind the older ones.',
    ],
  ],
  [pagePaths.FB_URL]: [
    ['Ang komunidad', 'The community'],
    [
      'Dito nagbabahagi ang mga may tindahan ng kung ano ang mabenta, at nagtutulungan.',
      'Store owners share here what sells, and help each other out.',
    ],
  ],
  [pagePaths.FB_GROUP_LINK]: [
    ['Sumali sa grupo', 'Join the group'],
    [
      'Sabihin kung saang bayan ang tindahan mo, at papapasukin ka.',
      'Say in which town your store is, and somebody will let you in.',
    ],
  ],
};

export default {
  pages: {
    ...Object.fromEntries(
      Object.entries(still).map(([path, content]) => [path, ({ world }: RestCall) => page(world, ...content)]),
    ),
  },
} satisfies Service;

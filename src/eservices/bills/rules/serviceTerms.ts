import { isWallets } from '@/core/eServices/serviceTests';
import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';
import { inPage, pageFonts } from '@/ui/theme/pageParts';
import type { Palette } from '@/ui/theme/palette';

const texts = createTexts({
  BILLS_1: [
    `Ikaw ang tumatanggap ng pera ng customer. Ang bill at ang mga fee ay ibinabawas sa ${productNames.Tokara} o credit ng tindahan mo.`,
    `You take your customer’s money. The bill and its fees come out of your store’s ${productNames.Tokara} or credit.`,
  ],
  BILLS_2: [
    'Tingnan ang account number at halaga bago magbayad. Hindi na mababawi ang bill na naipadala na sa biller.',
    'Check the account number and the amount before you pay. A bill that has reached its biller can’t be taken back.',
  ],
  BILLS_3: [
    'Pumapasok ang bayad sa loob ng tatlong araw ng trabaho. Ang biller ang nagpapataw ng multa sa mga late.',
    'Payments are posted within three working days. Penalties for late bills are set by the biller.',
  ],
  BILLS_4: [
    'Ibigay sa customer ang resibo. Ang number at email niya ay para lang doon.',
    'Give your customer the receipt. Their number and email are used for nothing else.',
  ],
  CASH_IN_1: [
    `Ikaw ang tumatanggap ng pera ng customer. Ang parehong halaga ay ibinabawas sa ${productNames.Tokara} o credit ng tindahan mo.`,
    `You take your customer’s cash. The same amount comes out of your store’s ${productNames.Tokara} or credit.`,
  ],
  CASH_IN_2: [
    'Ipabasa sa customer ang number bago ka magpatuloy. Hindi na mababawi ang pumasok sa maling number.',
    'Let your customer read the number before you go on. What has gone to a wrong number can’t be taken back.',
  ],
  CASH_IN_3: ['Hindi ka puwedeng mag-cash in sa sarili mong number.', 'You can’t cash in to your own number.'],
  CASH_IN_4: [
    'May pinakamaliit at pinakamalaking halaga ang bawat e-wallet. Makikita mo ito habang nagta-type.',
    'Each e-wallet has a least and a highest amount. You see them while you type.',
  ],
});

/** The terms of a service as a web page in the theme's colours. The page reports its height to the app. */
export const serviceTerms = (eServiceType: string, theme: Palette) => {
  const paragraphs = isWallets(eServiceType)
    ? [texts.CASH_IN_1, texts.CASH_IN_2, texts.CASH_IN_3, texts.CASH_IN_4]
    : [texts.BILLS_1, texts.BILLS_2, texts.BILLS_3, texts.BILLS_4];
  return `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><style>${pageFonts}
  html, body { margin: 0; color: ${theme.textMid}; background: ${theme.surface} }
  body { padding: 0 14px; font: 14px/23px Poppins, system-ui, sans-serif }
  ol { margin: 0; padding: 0 0 0 22px }
  li { margin: 0 0 12px; padding-left: 4px }
  table { width: 280px }
</style></head><body><ol>${paragraphs.map((text) => `<li>${inPage(text)}</li>`).join('')}</ol>
<script>
  addEventListener('load', function () {
    ReactNativeWebView.postMessage(String(document.body.scrollHeight));
  });
</script></body></html>`;
};

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { restPaths } from '@/contract/paths/restPaths';
import { QRApplicationMessages, QRApplicationStates } from '@/contract/qrPh';
import { envelope, Refusal, type RestCall, type Service } from '../../service';
import { codeOf, qrPhOf } from '../../world/wallet/qrPh';

const { GET_STATUS, GET_FREE_QR_CODE, GET_DIGITAL_QR_URLS, ACTIVATE_QR, UPDATE_STATUS } = restPaths.QRPH;
const { PENDING, DELIVERED, REDELIVERY, ACTIVATED, VALIDATION_FAILED } = QRApplicationStates;
const { INVALID_APPLICATION, FAILED_TO_UPDATE, INVALID_QR } = QRApplicationMessages;

const said = (message: string) => envelope({ message, data: null });

/** `words` are the statuses that the app may set. It may set them only if the current status is in `delivered`. */
const words: readonly unknown[] = [ACTIVATED, VALIDATION_FAILED];
const delivered: readonly unknown[] = [DELIVERED, REDELIVERY];

/** Draws a store's QR code. The picture for the printed sign (`standee`) is twice as large. */
const drawCode = async ({ path }: RestCall) => {
  const [, kind, storeId = ''] = /^(code|standee)-(\d+)\.png$/.exec(String(path.file)) ?? [];
  if (!kind) return new Response('There is no such picture.', { status: 404 });
  const { prepareZXingModule, writeBarcode } = await import('zxing-wasm/writer');
  const wasm = createRequire(`${process.cwd()}/package.json`).resolve('zxing-wasm/writer/zxing_writer.wasm');
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(wasm)).buffer } });
  const { image } = await writeBarcode(codeOf({ storeId }), { format: 'QRCode', scale: kind === 'code' ? 12 : 24 });
  return new Response(image, { headers: { 'content-type': 'image/png' } });
};

/** The QR codes with which customers pay a store. */
export default {
  rest: {
    WALLETS_TOPUP_API_BASE_URL: {
      [`GET ${GET_STATUS}`]: ({ world, store }) => {
        const application_status = qrPhOf(world, store);
        return application_status ? { application_status } : said(INVALID_APPLICATION);
      },
      [`POST ${GET_FREE_QR_CODE}`]: ({ world, store }) => {
        if (store.services.TELCO !== 'ACTIVE') {
          throw new Refusal(['Kumpletuhin muna ang profile ng tindahan.', "Complete your store's profile first."]);
        }
        if (!qrPhOf(world, store)) store.qrPh = PENDING;
        return { application_status: qrPhOf(world, store) };
      },
      [`GET ${GET_DIGITAL_QR_URLS}`]: ({ world, store, origin }) => {
        const state = qrPhOf(world, store);
        if (!state || state === PENDING) return null;
        return {
          qr_id: codeOf(store),
          url: `${origin}/pictures/qr-codes/code-${store.storeId}.png`,
          standee_url: `${origin}/pictures/qr-codes/standee-${store.storeId}.png`,
          store_name: store.name,
        };
      },
      [`POST ${ACTIVATE_QR}`]: ({ world, store, body }) =>
        body.qr_string === codeOf(store) ? { application_status: qrPhOf(world, store) } : said(INVALID_QR),
      [`POST ${UPDATE_STATUS}`]: ({ world, store, body }) => {
        const word = body.application_status;
        if (!words.includes(word) || !delivered.includes(qrPhOf(world, store))) return said(FAILED_TO_UPDATE);
        store.qrPh = word as typeof store.qrPh;
        return { application_status: store.qrPh };
      },
    },
  },
  pages: { '/pictures/qr-codes/:file': drawCode },
} satisfies Service;

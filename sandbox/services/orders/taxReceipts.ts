import { INVOICE_URL_ENDPOINT } from '@/contract/activities';
import { ORDER_STATUSES } from '@/contract/orders';
import type { RestCall, Service } from '../../service';
import { ordersOf } from '../../world/orders/orders';
import { day, localTime } from '../../world/time';

const receiptPath = '/pages/tax-receipts/';

/** Makes a PDF with one page. Each line of text has its size in points. */
const pdf = (lines: readonly [number, string][]) => {
  const shown = lines.map(
    ([size, text]) => `/F ${size} Tf (${text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')}) Tj T*`,
  );
  const drawing = `BT 40 360 Td 26 TL ${shown.join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 300 420] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let text = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = text.length;
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return `${text}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF\n`;
};

/** The URL of a tax receipt. The supplier writes the receipt a day after the delivery, so before that there is none. */
const addressOf = ({ world, store, query, origin }: RestCall) => {
  const parcels = ordersOf(world, store).flatMap((order) => order.parcels);
  const parcel = parcels.find(({ id }) => id === query.merchant_order_id);
  const isWritten =
    parcel?.status === ORDER_STATUSES.DELIVERED && String(parcel.updated_at) < localTime(world.now() - day);
  return isWritten ? { invoice_url: `${origin}${receiptPath}${parcel.id}` } : {};
};

export default {
  rest: { INVOICE_URL: { [`GET ${INVOICE_URL_ENDPOINT}`]: addressOf } },
  pages: {
    [`${receiptPath}:parcel`]: ({ world, path }) => {
      const parcels = world.stores.flatMap((store) => ordersOf(world, store)).flatMap((order) => order.parcels);
      const parcel = parcels.find(({ id }) => id === path.parcel);
      if (!parcel) return new Response('', { status: 404 });
      const { reference_id, total, updated_at } = parcel;
      const receipt = pdf([
        [20, 'Tax receipt'],
        [12, `Order ${reference_id}`],
        [12, `Total PHP ${total}`],
        [12, String(updated_at)],
      ]);
      return new Response(receipt, { headers: { 'content-type': 'application/pdf' } });
    },
  },
} satisfies Service;

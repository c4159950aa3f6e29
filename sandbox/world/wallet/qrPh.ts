import { type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';
import type { Store } from '../store';
import { day, hour } from '../time';
import { perStore, type World } from '../world';

const { PENDING, PROCESSING, ON_THE_WAY, DELIVERED } = QRApplicationStates;

/**
 * How long each state lasts, and which state follows. First the QR code is made, and then a rider brings it to the
 * store on a printed stand.
 */
const next: Partial<Record<QRApplicationState, [after: number, state: QRApplicationState]>> = {
  [PENDING]: [hour / 12, PROCESSING],
  [PROCESSING]: [day, ON_THE_WAY],
  [ON_THE_WAY]: [2 * day, DELIVERED],
};

const lastChange = perStore((world, store) => ({ state: store.qrPh, at: world.now() }));

/** The state of the store's QR code. First updates the state, because some time has passed since the last request. */
export const qrPhOf = (world: World, store: Store) => {
  const last = lastChange(world, store);
  if (last.state !== store.qrPh) Object.assign(last, { state: store.qrPh, at: world.now() });
  for (;;) {
    const [after, state] = (last.state && next[last.state]) || [];
    if (after === undefined || !state || world.now() - last.at < after) break;
    Object.assign(last, { state, at: last.at + after });
  }
  store.qrPh = last.state;
  return store.qrPh;
};

/** The text in a store's QR code, both in the app and on the printed stand. */
export const codeOf = ({ storeId }: Pick<Store, 'storeId'>) => `QRPH-${storeId}`;

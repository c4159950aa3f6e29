import { Refusal } from '../service';
import type { Store } from './stores';

const centavos = (pesos: number) => Math.round(pesos * 100);

export const addCoins = (store: Store, amount: number) => {
  store.coins = (centavos(store.coins) + centavos(amount)) / 100;
};

export const payWithCoins = (store: Store, amount: number) => {
  if (centavos(amount) > centavos(store.coins)) throw new Refusal('Kulang ang Tokara mo.', { code: 'LOW_BALANCE' });
  addCoins(store, -amount);
};

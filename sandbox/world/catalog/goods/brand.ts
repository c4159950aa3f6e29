import type { Pack } from '../../pictures/packShot';

export type MerchantKey = 'direct' | 'kanto' | 'luntian' | 'tala' | 'gulayan' | 'bayan';

export interface Brand {
  name: string;
  merchant: MerchantKey;
  /** A second merchant, who sells the brand at another price. */
  alsoSoldBy?: MerchantKey;
  category: string;
  /** The kind of goods, such as "Noodles". This is a part of each product's name. */
  goods: string;
  variants: string[];
  /** Each size with its price in pesos. */
  sizes: [size: string, price: number][];
  unit: string;
  /** The larger packs of each product: how many units are in one, and the name of the pack, such as "box". */
  bulk: [units: number, container: string][];
  pack: Omit<Pack, 'name'>;
}

type Colours = [body: string, band: string, accent: string, lettering: string];

export const pack = (kind: Pack['kind'], motif: Pack['motif'], colours: Colours, count = 1): Brand['pack'] => {
  const [body, band, accent, lettering] = colours;
  return { kind, motif, body, band, accent, lettering, count };
};

export const box24: Brand['bulk'] = [
  [24, 'box'],
  [96, 'case'],
];
export const case24: Brand['bulk'] = [[24, 'case']];
export const case12: Brand['bulk'] = [[12, 'case']];
export const dozen: Brand['bulk'] = [
  [12, 'pack'],
  [144, 'case'],
];

export const red: Colours = ['#E84F25', '#FFD25E', '#B3230F', '#8A1C10'];
export const brown: Colours = ['#7A2D18', '#F0B24A', '#5C2010', '#FFFFFF'];
export const yellow: Colours = ['#F4B223', '#D8391A', '#FFE08A', '#7A1F10'];
export const milk: Colours = ['#F2F6FB', '#3265C4', '#FFFFFF', '#2350A8'];
export const sea: Colours = ['#1D70B4', '#1D70B4', '#FFD25E', '#FFFFFF'];
export const blue: Colours = ['#2455B5', '#FFD03B', '#E5392A', '#FFFFFF'];
export const green: Colours = ['#2F7D3E', '#F6E7A8', '#2F7D3E', '#FFFFFF'];
export const amber: Colours = ['#F2C14E', '#2F7D3E', '#E9AE22', '#FFFFFF'];
export const violet: Colours = ['#5C2D86', '#F4B223', '#5C2D86', '#FFFFFF'];
export const pink: Colours = ['#F7D6E0', '#D4477A', '#FFFFFF', '#A82558'];
export const aqua: Colours = ['#E9F7FA', '#3AA6D0', '#FFFFFF', '#1E6E98'];
export const soy: Colours = ['#4A2417', '#E8442A', '#F4B223', '#FFFFFF'];

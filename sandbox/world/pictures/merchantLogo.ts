import type { MerchantKey } from '../catalog/goods/brand';

const shop =
  '<path d="M24 50l6 -18h60l6 18z" fill="#fff"/><path d="M24 50a9 9 0 0 0 18 0a9 9 0 0 0 18 0a9 9 0 0 0 18 0a9 9 0 0 0 18 0z" fill="#FFD2BF"/><rect x="22" y="78" width="76" height="7" rx="3.5" fill="#fff"/>';

const signs: Record<MerchantKey, [ground: string, sign: string]> = {
  direct: ['#D84009', shop],
  kanto: ['#1E4FA3', '<path d="M36 30h14v24l24 -24h18L66 56l28 34H76L56 65l-6 6v19H36z" fill="#fff"/>'],
  luntian: [
    '#2F7D3E',
    '<path d="M92 30C48 28 26 50 32 90C76 94 96 70 92 30Z" fill="#D6EFB0"/><path d="M28 94L70 54" stroke="#2F7D3E" stroke-width="6" stroke-linecap="round"/>',
  ],
  tala: ['#5C2D86', '<path d="M60 26l10 23l25 2l-19 17l6 25l-22 -13l-22 13l6 -25l-19 -17l25 -2z" fill="#FFD25E"/>'],
  gulayan: [
    '#7A9A2B',
    '<circle cx="60" cy="66" r="26" fill="#F2F7D9"/><path d="M60 40V24" stroke="#F2F7D9" stroke-width="8"/>',
  ],
  bayan: [
    '#B3230F',
    '<path d="M26 92V52l34 -24l34 24v40z" fill="#FFE9D6"/><path d="M50 92V68h20v24z" fill="#B3230F"/>',
  ],
};

export const merchantLogo = (key: MerchantKey) => {
  const [ground, sign] = signs[key];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120"><path d="M0 0h120v120H0z" fill="${ground}"/>${sign}</svg>`;
};

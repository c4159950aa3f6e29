import { merchantLogo } from './merchantLogo';

const petal = [0, 45, 90, 135, 180, 225, 270, 315]
  .map((turn) => `<ellipse cx="60" cy="34" rx="11" ry="17" transform="rotate(${turn} 60 60)" fill="#fff"/>`)
  .join('');

const signs: Readonly<Record<string, [ground: string, sign: string]>> = {
  'dagat-grocers': [
    '#107C8C',
    '<path d="M20 52q14 -14 28 0t28 0t24 -6M20 74q14 -14 28 0t28 0t24 -6" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round"/>',
  ],
  'mirasol-wholesale': ['#F5B324', `${petal}<circle cx="60" cy="60" r="13" fill="#6E3900"/>`],
  'bodega-central': [
    '#3C5468',
    '<path d="M30 92V54L60 30L90 54V92ZM48 92V72H72V92" fill="none" stroke="#fff" stroke-width="8" stroke-linejoin="round"/>',
  ],
  'bituin-mart': ['#274078', '<path d="M60 24Q64 56 96 60Q64 64 60 96Q56 64 24 60Q56 56 60 24Z" fill="#FFD25E"/>'],
  'suki-public-market-cooperative': [
    '#2F6E4F',
    '<path d="M32 62L52 82L90 40" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  'tindahan-depot': [
    '#B3202E',
    '<path d="M28 50H92L84 92H36ZM44 50Q44 30 60 30T76 50" fill="none" stroke="#fff" stroke-width="8" stroke-linejoin="round"/>',
  ],
};

/** The logo of a supplier. All suppliers who have no logo of their own get the same one. */
export const supplierLogo = (name: string) => {
  const [ground, sign] = signs[name] ?? [];
  if (!ground) return merchantLogo('bayan');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120"><path d="M0 0h120v120H0z" fill="${ground}"/>${sign}</svg>`;
};

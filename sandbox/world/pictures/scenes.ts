import { brands } from '../catalog/brands';
import { drawPack } from './packShot';

const packOf = (name: string, x: number, y: number, scale: number) => {
  const brand = brands.find((one) => one.name === name);
  if (!brand) return '';
  const pack = drawPack({ ...brand.pack, name: name.toUpperCase() }, `pack-${name}`);
  return `<g transform="translate(${x} ${y}) scale(${scale})"><ellipse cx="0" cy="1" rx="26" ry="3.4" fill-opacity=".18"/>${pack}</g>`;
};

const awning = (width: number) =>
  Array.from({ length: Math.ceil(width / 30) }, (_, index) => {
    const x = index * 30;
    return `<path d="M${x} 0h30v14a15 15 0 0 1 -30 0z" fill="${index % 2 ? '#FFF4E2' : '#D84009'}"/>`;
  }).join('');

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** A wide picture: goods under an awning, with room for words at the left. */
export const banner = (goods: string[], ground = '#FFD25E', floor = '#F2B52E') =>
  svg(
    360,
    151,
    `<path d="M0 0h360v151H0z" fill="${ground}"/><path d="M0 132h360v19H0z" fill="${floor}"/>
${goods.map((name, index) => packOf(name, 200 + index * 58, 140, 0.92)).join('')}${awning(360)}`,
  );

/** A tall picture for the first screen: a store's counter full of goods. */
export const landing = (goods: string[]) =>
  svg(
    390,
    420,
    `<path d="M0 0h390v420H0z" fill="#FFEBDF"/><circle cx="195" cy="210" r="168" fill="#FFD9C4"/>
<path d="M50 60h9v240h-9zm281 0h9v240h-9z" fill="#C98A63"/><path d="M34 300h322v18H34z" fill="#8A5A3C"/><path d="M46 318h298v70H46z" fill="#A9714E"/>
${goods.map((name, index) => packOf(name, 84 + index * 74, 300, 1.35)).join('')}
<g transform="translate(45 60) scale(1.25)"><path d="M0 -14h240v14H0z" fill="#A93005"/>${awning(240)}</g>`,
  );

/** The face of a category: one of its goods on a round ground. */
export const categoryPicture = (name: string) =>
  svg(120, 120, `<circle cx="60" cy="60" r="58" fill="#fff" fill-opacity=".7"/>${packOf(name, 60, 104, 1.05)}`);

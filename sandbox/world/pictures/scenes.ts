import { brands } from '../catalog/brands';
import type { Brand } from '../catalog/goods/brand';
import { lengthOf, lettering } from './lettering';
import { drawPack } from './packShot';

/** The names of the goods in a picture, and the colours of the wall and the floor. */
export type Shelf = [goods: string[], ground?: string, floor?: string];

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

/** Writes words in up to three lines. The more words there are, the smaller the letters. */
const poster = (words: string) => {
  const lineLength = Math.max(12, Math.ceil(words.length / 3) + 2);
  const lines: string[] = [];
  for (const word of words.toUpperCase().split(' ')) {
    const longer = `${lines.at(-1) ?? ''} ${word}`.trim();
    if (lines.length && longer.length <= lineLength) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  const width = 150;
  const height = Math.min(16, ...lines.map((line) => width / lengthOf(line, 1)));
  return lines
    .map((line, index) => {
      const y = 82 + (index - (lines.length - 1) / 2) * height * 1.5;
      return lettering(line, { x: 94, y, width, height, colour: '#4A200C' });
    })
    .join('');
};

/** A wide picture with words on the left and goods on the right. */
export const banner = ([goods, ground = '#FFD25E', floor = '#F2B52E']: Shelf, words = '') =>
  svg(
    360,
    151,
    `<path d="M0 0h360v151H0z" fill="${ground}"/><path d="M0 132h360v19H0z" fill="${floor}"/>${poster(words)}
${goods.map((name, index) => packOf(name, 200 + index * 58, 140, 0.92)).join('')}${awning(360)}`,
  );

/** A wide, low picture for the top of a message, with up to five goods. */
export const strip = (goods: string[], ground = '#FFD25E', floor = '#F2B52E') =>
  svg(
    362,
    124,
    `<path d="M0 0h362v124H0z" fill="${ground}"/><path d="M0 98h362v26H0z" fill="${floor}"/>
${goods.map((name, index) => packOf(name, 45 + index * 68, 108, 0.8)).join('')}`,
  );

const coins = (x: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const y = 100 - index * 9;
    return `<path d="M${x} ${y}v7a24 7 0 0 0 48 0v-7z" fill="#B85E0F"/><ellipse cx="${x + 24}" cy="${y}" rx="24" ry="7" fill="#FCAF26"/>`;
  }).join('');

/** The picture for messages about top-ups: cash on the left becomes coins on the right. */
export const cashStrip = svg(
  362,
  124,
  `<path d="M0 0h362v124H0z" fill="#CFF1EC"/><path d="M0 98h362v26H0z" fill="#9FDCD2"/>
<g transform="rotate(-6 120 70)"><rect x="62" y="40" width="116" height="58" rx="6" fill="#04705F"/><circle cx="120" cy="69" r="17" fill="#CFF1EC"/>
${lettering('P', { x: 120, y: 69, width: 14, height: 18, colour: '#04705F' })}</g>${coins(206, 3)}${coins(262, 6)}`,
);

/** A small picture with two goods. They are in the middle, so a square or round frame doesn't cut them off. */
export const smallShelf = ([goods, ground = '#FFD25E', floor = '#F2B52E']: Shelf) =>
  svg(
    150,
    110,
    `<path d="M0 0h150v110H0z" fill="${ground}"/><path d="M0 84h150v26H0z" fill="${floor}"/>
${goods
  .slice(0, 2)
  .map((name, index) => packOf(name, 55 + index * 40, 92, 0.64))
  .join('')}`,
  );

/** Small pictures for services such as phone load. They show a symbol, because a service has no goods. */
export const serviceSigns: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries({
    load: '<rect x="54" y="20" width="42" height="70" rx="8"/><path d="M69 79h12"/><path d="M66 48l7 7 12-14"/>',
    bills: '<path d="M52 20h46v70l-7.7-6-7.7 6-7.6-6-7.7 6-7.6-6-7.7 6z"/><path d="M62 38h26M62 51h26M62 64h14"/>',
    'top-up': '<circle cx="75" cy="55" r="34"/><path d="M75 40v30M60 55h30"/>',
    pay: '<path d="M46 46l5-22h48l5 22M52 54v34h46V54M46 46a7 7 0 0 0 14.5 0 7 7 0 0 0 14.5 0 7 7 0 0 0 14.5 0 7 7 0 0 0 14.5 0"/>',
  }).map(([name, drawing]) => [
    name,
    svg(
      150,
      110,
      `<path d="M0 0h150v110H0z" fill="#FFEBDF"/><g transform="translate(21 15.4) scale(.72)" fill="none" stroke="#A93005" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>`,
    ),
  ]),
);

/** The app's logo: the awning of a store on an orange background. */
const sign = `<rect width="32" height="32" rx="8" fill="#D84009"/><path d="M6.5 17h19a2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0 2.375 2.375 0 0 1-4.75 0" fill="#FFC9B3"/>
<path d="M8.5 12.5h15l2 4.6h-19z" fill="#fff"/><path d="M6.5 24.7h19" stroke="#fff" stroke-width="1.9" stroke-linecap="round"/>`;

/** A board with two lines of text. It hangs in the stall that `landing` draws. */
const board = (lines: readonly string[]) =>
  `<path d="M112 90v16m166-16v16" stroke="#C98A63" stroke-width="3"/><rect x="84" y="104" width="222" height="72" rx="10" fill="#fff"/>
${lines.map((line, index) => lettering(line, { x: 195, y: 126 + index * 28, width: 182, height: 17, colour: '#A93005' })).join('')}`;

/**
 * A picture for the first screens, as tall as a phone: the app's name, and a stall with goods and a text. It has no
 * background, because the screen can be dark or light. Its lower part is empty, because the buttons are there.
 */
export const landing = (goods: string[], lines: readonly string[]) =>
  svg(
    390,
    844,
    `<g transform="translate(159 60) scale(2.25)">${sign}</g>${lettering('STORELINE', { x: 195, y: 160, width: 190, height: 22, colour: '#D84009' })}
<g transform="translate(0 180)"><circle cx="195" cy="206" r="172" fill="#FFEBDF"/>
<path d="M58 66h8v236h-8zm266 0h8v236h-8z" fill="#C98A63"/><path d="M34 300h322v18H34z" fill="#8A5A3C"/><path d="M46 318h298v62H46z" fill="#A9714E"/>
${goods.map((name, index) => packOf(name, 84 + index * 74, 300, 1.35)).join('')}
${board(lines)}<g transform="translate(45 60) scale(1.25)"><path d="M0 -14h240v14H0z" fill="#A93005"/>${awning(240)}</g>
<path d="M14 381.5h362" stroke="#8D8498" stroke-width="3" stroke-linecap="round"/></g>`,
  );

/** The picture of a category, with one of its goods on a circle. */
export const categoryPicture = (name: string) =>
  svg(120, 120, `<circle cx="60" cy="60" r="58" fill="#fff" fill-opacity=".7"/>${packOf(name, 60, 104, 1.05)}`);

const lightness = (colour: string) =>
  [1, 3, 5].reduce((sum, place) => sum + Number.parseInt(colour.slice(place, place + 2), 16), 0);

/**
 * The logo of a brand: its name on a colour. The brand's packs have one colour, and the band on them has another. The
 * logo gets the colour on which the name is easier to read.
 */
export const brandSign = ({ name, pack: { body, band, lettering: colour } }: Brand) => {
  const contrast = (ground: string) => Math.abs(lightness(ground) - lightness(colour));
  const ground = contrast(band) > contrast(body) ? band : body;
  return svg(
    156,
    106,
    `<rect width="156" height="106" rx="12" fill="${ground}"/>${lettering(name.toUpperCase(), { x: 78, y: 53, width: 136, height: 30, colour })}`,
  );
};

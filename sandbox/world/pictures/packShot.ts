import { lettering } from './lettering';
import { type Motif, motif } from './motifs';

type PackKind = 'sachet' | 'pillow' | 'bottle' | 'can' | 'tin' | 'box' | 'jar' | 'sack' | 'soap';

export interface Pack {
  kind: PackKind;
  /** The name on the pack, in capitals. It has at most eight letters. */
  name: string;
  motif: Motif;
  body: string;
  band: string;
  accent: string;
  lettering: string;
  /** How many packs the picture shows side by side, from 1 to 3. */
  count?: number;
}

interface Shape {
  width: number;
  height: number;
  outline: string;
  /** The outline of the coloured band. By default, the band covers the lower 60% and has a wavy top. */
  band?: string;
  /** True if the name stands beside the motif. By default it stands above the motif. */
  inRow?: boolean;
  /** The top and the bottom of the area for the name and the motif. */
  face?: [top: number, bottom: number];
  /** Only if the picture shows the front and one side of the pack: the width of this side. */
  depth?: number;
  /** `under` draws what is behind the pack. `over` draws what is in front of the pack, such as a lid. */
  under?: (pack: Pack) => string;
  over?: (pack: Pack) => string;
}

const bandTop = 0.4;

const zigzag = (from: number, to: number, y: number, depth: number) => {
  const teeth = 9;
  const step = (to - from) / (2 * teeth);
  return Array.from(
    { length: 2 * teeth },
    (_, index) => `L${(from + step * (index + 1)).toFixed(1)} ${y + (index % 2 ? 0 : depth)}`,
  ).join('');
};

const seam = (width: number, ...heights: number[]) =>
  heights.map((y) => `<path d="M0 ${y}H${width}" stroke="#000" stroke-opacity=".16" stroke-width=".7"/>`).join('');

const wave = (width: number, height: number, top: number) =>
  `M0 ${top}q${width / 4} -3.6 ${width / 2} 0t${width / 2} 0V${height}H0Z`;

const lid = (width: number, y: number, depth: number) =>
  `<ellipse cx="${width / 2}" cy="${y}" rx="${width / 2}" ry="${depth}" fill="#E7E4EC"/><ellipse cx="${width / 2}" cy="${y + 0.3}" rx="${width / 2 - 4}" ry="${depth - 1.2}" fill="#C9C3D1"/>`;

const metal = (width: number, height: number, depth: number) => ({
  outline: `M0 ${depth}V${height - depth}A${width / 2} ${depth} 0 0 0 ${width} ${height - depth}V${depth}Z`,
  over: () =>
    `<path d="M0 ${height - depth - 2}A${width / 2} ${depth} 0 0 0 ${width} ${height - depth - 2}v2A${width / 2} ${depth} 0 0 1 0 ${height - depth}Z" fill="#D5D0DD"/>${lid(width, depth, depth)}`,
});

const carton = (width: number, height: number, depth: number) => ({
  depth,
  outline: `M0 0H${width}V${height}H0Z`,
  under: ({ body }: Pack) => {
    const top = `M0 0L${depth} -${depth / 2}H${width + depth}L${width} 0Z`;
    const side = `M${width} 0L${width + depth} -${depth / 2}V${height - depth / 2}L${width} ${height}Z`;
    return `<path d="${top}${side}" fill="${body}"/><path d="${top}" fill="#fff" fill-opacity=".35"/><path d="${side}" fill-opacity=".28"/>`;
  },
});

const cap = (x: number, y: number, width: number, height: number) => (pack: Pack) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="1.6" fill="${pack.accent}"/>`;

const shapes: Record<PackKind, Shape> = {
  sachet: {
    width: 42,
    height: 78,
    outline: `M0 2${zigzag(0, 42, 2, -2.4)}V76${zigzag(42, 0, 76, 2.4)}Z`,
    over: () => seam(42, 8, 70),
  },
  pillow: {
    width: 82,
    height: 64,
    outline: 'M2 3Q41 -2 80 3L78 6L81 8Q84 32 81 56L78 58L80 62Q41 65 2 62L4 58L1 56Q-2 32 1 8L4 6Z',
    band: 'M5.5 9H76.5V56H5.5Z',
    inRow: true,
  },
  can: { width: 48, height: 70, face: [6, 66], ...metal(48, 70, 4) },
  tin: { width: 74, height: 44, face: [9, 40], band: '', inRow: true, ...metal(74, 44, 5.5) },
  box: { width: 42, height: 68, ...carton(42, 68, 11) },
  soap: { width: 68, height: 36, inRow: true, band: wave(68, 36, 27), face: [0, 28], ...carton(68, 36, 10) },
  bottle: {
    width: 38,
    height: 80,
    outline: 'M13 8H25V15C25 22 38 24 38 36V76Q38 80 34 80H4Q0 80 0 76V36C0 24 13 22 13 15Z',
    band: 'M0 38H38V68H0Z',
    face: [38, 68],
    over: cap(11, 0, 16, 10),
  },
  jar: {
    width: 50,
    height: 62,
    outline: 'M6 9H44Q50 11 50 18V57Q50 62 45 62H5Q0 62 0 57V18Q0 11 6 9Z',
    band: 'M0 22H50V54H0Z',
    face: [22, 54],
    over: cap(4, 0, 42, 10),
  },
  sack: {
    width: 58,
    height: 80,
    outline: 'M3 0H55Q53 4 55 8Q61 42 56 76Q57 80 52 80H6Q1 80 2 76Q-3 42 3 8Q5 4 3 0Z',
    over: () => `<path d="M4 6H54" stroke="#fff" stroke-width="1.2" stroke-dasharray="2.4 1.8" stroke-opacity=".8"/>`,
  },
};

const label = (pack: Pack, { width, height, inRow, face: [top, bottom] = [0, height], band }: Shape) => {
  const { name, accent } = pack;
  const middle = (top + bottom) / 2;
  if (inRow) {
    const size = Math.min(20, (bottom - top) * 0.55);
    const [left, right] = [width * 0.13 + size, width * 0.88];
    const place = { x: (left + right) / 2 + 1, y: middle, width: right - left - 2, height: 11 };
    return (
      motif(pack.motif, width * 0.11 + size / 2, middle, size, accent) +
      lettering(name, { ...place, colour: pack.lettering })
    );
  }
  // The name is above this border, and the motif is below it.
  const border = band === undefined ? height * bandTop : top + (bottom - top) * 0.52;
  const place = { x: width / 2, y: (top + border) / 2, width: width * 0.86, height: 9, colour: pack.lettering };
  const size = Math.min(19, (bottom - border) * 0.8);
  return lettering(name, place) + motif(pack.motif, width / 2, (border + bottom) / 2, size, accent);
};

/** Draws a pack that stands on the point (0, 0). `id` must differ between the packs of one picture. */
export const drawPack = (pack: Pack, id = 'pack') => {
  const shape = shapes[pack.kind];
  const { width, height, outline, band = wave(width, height, height * bandTop), under, over, depth = 0 } = shape;
  return `<g transform="translate(${-(width + depth) / 2} ${-height})">${under?.(pack) ?? ''}
<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">
<path d="${outline}" fill="${pack.body}"/><path d="${band}" fill="${pack.band}"/>${label(pack, shape)}
<path d="M0 0H${width / 6}V${height}H0Z" fill="#fff" fill-opacity=".2"/>
<path d="M${(width * 5) / 6} 0H${width}V${height}H${(width * 5) / 6}Z" fill-opacity=".12"/></g>${over?.(pack) ?? ''}</g>`;
};

const scaleByCount = [1, 1, 0.86, 0.77];

/** The picture of a product: one or more packs on a light shelf. */
export const packShot = (pack: Pack) => {
  const { count = 1, kind } = pack;
  const scale = scaleByCount[count] ?? 1;
  const step = Math.min(shapes[kind].width * scale * 0.62, 70 / count);
  const places = Array.from({ length: count }, (_, index) => 60 + (index - (count - 1) / 2) * step);
  const reach = (shapes[kind].width * scale) / 2 + ((count - 1) * step) / 2 + 5;
  const packs = places.map((x, index) => {
    const position = `transform="translate(${x.toFixed(1)} 100) scale(${scale})"`;
    return index ? `<use href="#one" ${position}/>` : `<g ${position}><g id="one">${drawPack(pack)}</g></g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="8 12 104 104"><path d="M0 0H120V120H0Z" fill="#F5F1EC"/>
<path d="M0 92H120V120H0Z" fill="#E8E1D9"/><ellipse cx="60" cy="101" rx="${reach.toFixed(1)}" ry="4" fill="#C3B8AE"/>
${packs.join('')}</svg>`;
};

/**
 * The streets are drawn for this zoom of a map, at which a pixel is 1.2 metres. For another zoom, the drawing is
 * scaled.
 */
const drawnAt = 17;
const block = 130;
const avenueEvery = 5;
const turn = 11;
const names = ['Mabini St', 'Rizal Ave', 'Luna St', 'Burgos St', 'Bonifacio Ave', 'Del Pilar St', 'Quezon Blvd'];

const toPixels = (latitude: number, longitude: number) => {
  const sine = Math.sin((latitude * Math.PI) / 180);
  const world = 256 * 2 ** drawnAt;
  return [world * (longitude / 360 + 0.5), world * (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI))] as const;
};

const whole = Math.round;

/** A number between 0 and 1 that looks random, but is always the same for one block of houses. */
const chance = (column: number, row: number) => Math.abs(Math.sin(column * 127.1 + row * 311.7) * 43758.5453) % 1;

const drawBlock = (column: number, row: number, x: number, y: number) => {
  const luck = chance(column, row);
  if (luck < 0.1) return `<rect x="${x}" y="${y}" width="${block}" height="${block}" fill="#CFE5BF"/>`;
  const houses = Array.from({ length: 4 }, (_, index) => {
    const side = whole(22 + 26 * chance(column + index, row - index));
    const [left, top] = [x + 16 + (index % 2) * 58, y + 16 + (index >> 1) * 56];
    return `<rect x="${left}" y="${top}" width="${side}" height="${whole(side * 0.8)}" rx="2" fill="#DDD4C6"/>`;
  });
  return luck < 0.2 ? houses.slice(0, 2).join('') : houses.join('');
};

const drawStreet = (index: number, at: number, reach: number, isAcross: boolean) => {
  const isAvenue = index % avenueEvery === 0;
  const line = isAcross ? `M${-reach} ${at}H${reach}` : `M${at} ${-reach}V${reach}`;
  const name = names[Math.abs(index) % names.length];
  const place = isAcross ? `x="0" y="${at + 4}"` : `transform="translate(${at - 4} 60) rotate(90)"`;
  return `<path d="${line}" stroke="${isAvenue ? '#FFD98A' : '#fff'}" stroke-width="${isAvenue ? 20 : 12}"/>
<text ${place} font-family="sans-serif" font-size="11" fill="#6B6259">${name}</text>`;
};

/**
 * Draws invented streets, because the sandbox has no real map. The streets at a location are always the same, so the
 * owner can move the map.
 */
export const streetMap = (latitude: number, longitude: number, zoom: number, width: number, height: number) => {
  const scale = 2 ** (zoom - drawnAt);
  const angle = (turn * Math.PI) / 180;
  const [east, south] = toPixels(latitude, longitude);
  const x = east * Math.cos(angle) + south * Math.sin(angle);
  const y = south * Math.cos(angle) - east * Math.sin(angle);
  const reach = whole(Math.min(Math.hypot(width, height) / scale / 2, 24 * block));
  const [columns, rows] = [x, y].map((middle) => {
    const first = Math.floor((middle - reach) / block);
    return Array.from({ length: Math.ceil((2 * reach) / block) + 1 }, (_, index) => first + index);
  }) as [number[], number[]];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<path fill="#EFEAE0" d="M0 0h${width}v${height}H0z"/>
<g transform="translate(${width / 2} ${height / 2}) scale(${scale}) rotate(${turn})">
${columns.flatMap((column) => rows.map((row) => drawBlock(column, row, whole(column * block - x), whole(row * block - y)))).join('')}
${columns.map((column) => drawStreet(column, whole(column * block - x), reach, false)).join('')}
${rows.map((row) => drawStreet(row, whole(row * block - y), reach, true)).join('')}
</g></svg>`;
};

export type Motif = 'bean' | 'bowl' | 'fish' | 'drop' | 'leaf' | 'star' | 'sun' | 'bubbles' | 'grain';

const rays = Array.from({ length: 8 }, (_, index) => `<path d="M0 -7.6V-10" transform="rotate(${index * 45})"/>`);
const grains = [-50, -20, 20, 50].map(
  (turn) => `<ellipse cx="0" cy="-5" rx="1.9" ry="4.4" transform="rotate(${turn})"/>`,
);

/** Small drawings in one colour. Each is 20 wide and 20 high, with its middle at 0. */
const drawings: Record<Motif, (colour: string) => string> = {
  bean: (colour) =>
    `<g transform="rotate(25)"><ellipse rx="6.2" ry="9" fill="${colour}"/><path d="M1.5 -8C-3 -3 3.5 2 -1.5 8" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="1.6"/></g>`,
  bowl: (colour) =>
    `<path d="M-9 0H9C9 5.5 5 9 0 9S-9 5.5 -9 0Z" fill="${colour}"/><path d="M-3.4 -2.6c2 -2.4 -1.6 -3.6 .4 -6M2.6 -2.6c2 -2.4 -1.6 -3.6 .4 -6" fill="none" stroke="${colour}" stroke-width="1.5" stroke-linecap="round"/>`,
  fish: (colour) =>
    `<path d="M-10 0C-6 -6 2 -6 5 -1L10 -5V5L5 1C2 6 -6 6 -10 0Z" fill="${colour}"/><circle cx="-5.6" cy="-1.2" r="1" fill="#fff" fill-opacity=".8"/>`,
  drop: (colour) =>
    `<path d="M0 -10C2.6 -5 6.4 -1 6.4 3.4A6.4 6.4 0 0 1 -6.4 3.4C-6.4 -1 -2.6 -5 0 -10Z" fill="${colour}"/>`,
  leaf: (colour) =>
    `<path d="M8.5 -8.5C-3 -9 -9 -3 -7 7C3 9 9 3 8.5 -8.5Z" fill="${colour}"/><path d="M-8.5 8.5L4 -4" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="1.4" stroke-linecap="round"/>`,
  star: (colour) =>
    `<path d="M0 -9.5L2.8 -3.2L9.6 -2.6L4.5 1.9L6 8.6L0 5.1L-6 8.6L-4.5 1.9L-9.6 -2.6L-2.8 -3.2Z" fill="${colour}"/>`,
  sun: (colour) =>
    `<circle r="4.6" fill="${colour}"/><g stroke="${colour}" stroke-width="1.6" stroke-linecap="round">${rays.join('')}</g>`,
  bubbles: (colour) =>
    `<g fill="${colour}"><circle cx="-3.4" cy="2.6" r="5.4"/><circle cx="5" cy="-2.4" r="3.8"/><circle cx="3.8" cy="6" r="2.2"/><circle cx="-3" cy="-6.6" r="2"/></g>`,
  grain: (colour) =>
    `<g fill="${colour}" transform="translate(0 3)">${grains.join('')}<path d="M-.7 -3H.7V6.5H-.7Z"/></g>`,
};

export const motif = (kind: Motif, x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${(size / 20).toFixed(3)})">${drawings[kind](colour)}</g>`;

import { iconNames } from '@/contract/names/iconNames';
import { aliases, glyphs } from './glyphs';

test('every named icon is drawn', () => {
  const drawn = new Set(Object.keys(glyphs));
  const missing = Object.values(iconNames).filter((name) => !drawn.has(aliases[name] ?? name));
  expect(missing).toEqual([]);
});

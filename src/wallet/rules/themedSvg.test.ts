import { themedSvg } from './themedSvg';

test('a drawing gets the colour of the theme and a new size, and other fills stay as they are', () => {
  const drawing = '<svg width="24" height="24px"><path fill="#a1B2c3"/><path fill="#fff"/><path fill="none"/></svg>';
  expect(themedSvg(drawing, { color: '#D84009', width: 17, height: 17 })).toBe(
    '<svg width="17" height="24px"><path fill="#D84009"/><path fill="#fff"/><path fill="none"/></svg>',
  );
  expect(themedSvg(drawing, {})).toBe(drawing);
});

import { normalizeUrl } from './addresses';

// These tests use the URL parser that phones have.
test.each([
  [' shop.com ', 'https://www.shop.com/'],
  ['http://shop.com/a?b=1', 'http://www.shop.com/a?b=1'],
  ['https://my.shop.com', 'https://my.shop.com'],
  ['javascript:alert(1)', 'https://javascript:alert(1)'],
  ['', ''],
  [undefined, ''],
])('%j is opened as %j', (address, opened) => {
  expect(normalizeUrl(address)).toBe(opened);
});

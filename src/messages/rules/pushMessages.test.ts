import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import { contentOf, parseURLParamsNotificationData } from './pushMessages';

test.each([
  [{ data: { title: 'Deal', message: 'Now', body: 'Later' } }, ['Deal', 'Now']],
  [{ data: { body: 'Later' } }, ['', 'Later']],
  [{ data: {}, notification: { title: 'Deal', body: 'Now' } }, ['Deal', 'Now']],
  [{ data: {} }, undefined],
])('the text that is shown for %j', (message, shown) => {
  const content = contentOf(message);
  expect(content && [content.title, content.body]).toEqual(shown);
});

const nothing = { id: '', query: '', merchant_id: '', pathName: '' };

test.each([
  [
    'https://a.ph/services-telco?id=12&query=load%20now&merchant_id=3',
    { pathName: 'services_telco', id: '12', query: 'load now', merchant_id: '3' },
  ],
  ['storeline://open/product-categories/', { ...nothing, pathName: 'product_categories' }],
  ['https://a.ph/a/b', { ...nothing, pathName: 'ab' }],
  ['https://a.ph/', nothing],
  ['no address', nothing],
  [undefined, nothing],
])('the place that %s names', (url, place) => {
  expect(parseURLParamsNotificationData(url)).toEqual(place);
});

test('a broken link is reported, but not a missing one', () => {
  takeHandedOver();
  ['no address', undefined, ''].map(parseURLParamsNotificationData);
  expect(takeHandedOver()).toMatchObject([{ operation: 'crashes.recordError' }]);
});

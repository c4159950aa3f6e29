import { getAppLink } from './appLink';
import { tokenScript } from './tokenScript';

const store = (packageName: string) => `https://play.google.com/store/apps/details?id=${packageName}`;

test.each([
  ['https://pay.example.com/next', undefined],
  ['about:blank', undefined],
  ['', undefined],
  ['tel:+63285550100', { address: 'tel:+63285550100' }],
  ['ewallet://pay?id=7', { address: 'ewallet://pay?id=7' }],
  [
    'intent://pay?id=7#Intent;scheme=ewallet;package=ph.ewallet;S.browser_fallback_url=https%3A%2F%2Fevil.example;end',
    { address: 'ewallet://pay?id=7', storePage: store('ph.ewallet') },
  ],
  ['intent:#Intent;package=ph.ewallet;end', { address: '', storePage: store('ph.ewallet') }],
])('a page’s link to %s', (link, expected) => expect(getAppLink(link)).toEqual(expected));

test.each([
  ['https://forms.example.com', 1],
  ['https://elsewhere.example.com', 0],
])('a form gets the sign-in only at its own origin: %s', (origin, times) => {
  const onJwtReceived = jest.fn();
  new Function('location', 'window', tokenScript('https://forms.example.com/upgrade?tier=2', 'abc'))(
    { origin },
    { onJwtReceived },
  );
  expect(onJwtReceived).toHaveBeenCalledTimes(times);
  if (times) {
    expect(onJwtReceived.mock.calls[0][0]).toMatchObject({ type: 'jwt', token: { access_token: 'abc' } });
  }
});

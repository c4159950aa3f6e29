import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { searchProducts } from './prices';

test('an empty page of products is the last one, even if the service names a next page', async () => {
  fakeBackEnd(() => ({ body: { data: { response: { collection: [], cursor: 'same' } } } }));
  expect((await searchProducts({ query: '' })).next).toBeUndefined();
});

import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { checkIsCoverageArea } from './checkIsCoverageArea';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

test.each<[string, object | undefined, boolean, string]>([
  ['a cluster', { data: { cluster_id: '12' } }, true, 'with 12'],
  ['a cluster whose id looks like a refusal', { data: { cluster_id: 401 } }, true, 'with 401'],
  ['no cluster', { data: { cluster_id: 0 } }, false, 'none'],
  ['no cluster, as a text', { data: { cluster_id: '0' } }, false, 'none'],
  ['nothing', { data: null }, false, 'none'],
  ['a refusal', { code: 401 }, false, 'refused'],
  ['a lost connection', undefined, false, 'failed'],
])('a point for which the service gives %s', async (_, body, isCovered, outcome) => {
  const requests = fakeBackEnd(() => body && { body });
  const heard: string[] = [];
  const answer = await checkIsCoverageArea({
    latitude: 14.7,
    longitude: 120.9,
    withClusterIDCallback: (id) => heard.push(`with ${id}`),
    noClusterIDCallback: () => heard.push('none'),
    unauthorizedCallback: () => heard.push('refused'),
    failedCallback: () => heard.push('failed'),
  });
  expect([answer, heard]).toEqual([isCovered, [outcome]]);
  expect(requests[0]?.url).toContain('locality/get-gcu-details?point_y=14.7&point_x=120.9');
});

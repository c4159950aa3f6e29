import { type KnownRequirement, leaveButton, withStatuses } from './requirements';

const statusOf = (fields: object, statuses: object, others: object = {}) =>
  withStatuses([{ label: '', path: '', status: 'NOT STARTED', ...fields }], {
    statuses: { ...statuses },
    gstin: '',
    ...others,
  })[0]?.status;

const several = { apiStatusKeys: ['online_store_link', 'products'] };

test.each([
  ['as its service says', { apiStatusKey: 'photo' }, { photo: 'REJECTED' }, {}, 'REJECTED'],
  ['unknown without an answer', { apiStatusKey: 'photo' }, {}, {}, undefined],
  ['open until all of its parts are done', several, { online_store_link: 'COMPLETED' }, {}, 'NOT STARTED'],
  ['done without the link of a shop that isn’t online', several, { products: 'COMPLETED' }, {}, 'COMPLETED'],
  ['open without that of an online one', several, { products: 'COMPLETED' }, { retailerType: 'online' }, 'NOT STARTED'],
  [
    'done with a tax number, whatever the service says',
    { apiStatusKey: 'is_gstin_complete' },
    {},
    { gstin: '1' },
    'COMPLETED',
  ],
])('a requirement is %s', (_, fields, statuses, others, status) => {
  expect(statusOf(fields, statuses, others)).toBe(status);
});

test.each<[string, KnownRequirement['status'][]]>([
  ['Upgrade skip', ['NOT STARTED', 'NOT STARTED']],
  ['Upgrade incomplete', ['PROCESSING', 'NOT STARTED']],
  ['Upgrade complete', ['COMPLETED', 'COMPLETED']],
  ['Upgrade complete', ['PROCESSING']],
])('the button below the list is %s: %s', (name, statuses) => {
  const { buttonName } = leaveButton(statuses.map((status) => ({ label: '', path: '', status })));
  expect(buttonName).toBe(name);
});

import { type PageKind, pageStep } from './pageStep';

const ends = {
  success_redirect_url: 'https://store.example/top-up/done?pm_req_id=7',
  failure_redirect_url: 'https://store.example/top-up/left?pm_req_id=7',
};

test.each<[PageKind, string, ReturnType<typeof pageStep>, Partial<typeof ends>?]>([
  ['gcash', 'gcash://pay/7', 'app'],
  ['gcash', 'https://pay.example/login', undefined],
  ['gcash', 'https://pay.example/success', 'paid'],
  ['gcash', 'https://pay.example/#/error', 'error'],
  ['gcash', 'http://store.example/top-up/done?pm_req_id=7', 'success'],
  ['linkedBank', 'https://store.example/top-up/left?pm_req_id=7&by=bank', 'failure'],
  ['linkedBank', `https://bank.example/?to=${ends.success_redirect_url}&or=${ends.failure_redirect_url}`, 'failure'],
  ['oneTime', 'https://pay.example/banks?exitUrl=back', undefined],
  ['oneTime', 'https://pay.example/banks?exitUrl=', 'processing'],
  ['oneTime', 'https://store.example/top-up/done?pm_req_id=7', 'processing'],
  ['oneTime', 'https://store.example/top-up/left?pm_req_id=7&exitUrl=back', 'failure'],
  ['ledraBill', 'https://store.example/top-up/done?pm_req_id=7', 'success'],
  ['link', 'https://bank.example/success', undefined],
  ['link', 'https://store.example/top-up/done?pm_req_id=7', 'success'],
  ['linkedBank', 'https://bank.example/login', undefined, {}],
  ['gcash', 'https://pay.example/login', undefined, { success_redirect_url: '', failure_redirect_url: '' }],
])('on the page of a %s, %s means %s', (kind, address, step, urls = ends) => {
  expect(pageStep(kind, address, urls)).toBe(step);
});

import { helpPages } from '@/contract/paths/helpPages';
import { pagePaths } from '@/contract/paths/pages';
import { servicePaths } from '@/contract/paths/services';
import { createApp } from './app';
import { usualCode } from './world/account/codes';
import type { Store } from './world/store';

interface GraphqlAnswer {
  data: Record<string, Record<string, string>>;
  errors?: unknown[];
}

const mobile = '09171234567';
const newNumber = '09180000009';
const username = 'rosa.sarisari';
let worlds = 0;

/** Opens a new world, and returns functions that send requests to it. */
const open = () => {
  const app = createApp();
  const world = `/world/test-${++worlds}`;
  const call = async <T>(path: string, body?: object, token?: string, method = body ? 'POST' : 'GET') => {
    const response = await app.request(`http://localhost${world}${path}`, {
      method,
      headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      body: body && JSON.stringify(body),
    });
    return { status: response.status, headers: response.headers, body: (await response.json()) as T };
  };
  const graphql = async (query: string, token?: string) =>
    (await call<GraphqlAnswer>('/graphql', { query }, token)).body;
  const signIn = async () => {
    await graphql(`mutation { generate_otp(mobile_number: "${mobile}") { uuid } }`);
    const { data } = await graphql(
      `mutation { verify_otp(mobile_number: "${mobile}", code: "${usualCode}") { access_token refresh_token } }`,
    );
    return data.verify_otp ?? {};
  };
  const pay = (token: string | undefined, amount: number, reference: string) =>
    call(`${servicePaths.PAYMENTS_API_BASE_URL}test/pay`, { amount, reference }, token);
  const coins = async () => (await call<Store>(`/sandbox/stores/${username}`)).body.coins;
  return { call, graphql, signIn, pay, coins };
};

test('a wrong code costs a try, and the error says how many tries are left', async () => {
  const { graphql } = open();
  await graphql(`mutation { generate_otp(mobile_number: "${mobile}") { uuid } }`);
  const enter = async (code: string) =>
    (await graphql(`mutation { verify_otp(mobile_number: "${mobile}", code: "${code}") { access_token } }`)).errors;
  expect(await enter('000000')).toMatchObject([
    { code: 'MS-OTP-004', data: { code: 'MS-OTP-004', remaining_verification_attempts: 2 } },
  ]);
  await enter('000000');
  expect(await enter('000000')).toMatchObject([{ code: 'MS-OTP-005' }]);
  expect(await enter(usualCode)).toMatchObject([{ code: 'MS-OTP-005' }]);
});

test('after too many wrong tries with several codes, no new code is sent', async () => {
  const { graphql } = open();
  const send = () =>
    graphql(`mutation { generate_otp(mobile_number: "${newNumber}", request_type: "signup") { uuid } }`);
  const enter = (code: string) =>
    graphql(
      `mutation { verify_otp(mobile_number: "${newNumber}", request_type: "signup", code: "${code}") { access_token } }`,
    );
  for (let code = 0; code < 3; code++) {
    expect(await send()).not.toHaveProperty('errors');
    for (let attempt = 0; attempt < 3; attempt++) await enter('000000');
  }
  expect(await send()).toHaveProperty('errors');
});

test.each([
  ['/graphql', 'no JSON'],
  ['/graphql', 'null'],
  ['/graphql', '{"query": 5}'],
  ['/graphql', '{"query": "{ time }", "variables": "all"}'],
  ['/sandbox/reset', '[]'],
  [
    `${servicePaths.SIGNUP_TESTING_ZT}store-app-faq/verify-security-answer`,
    `{"mobile": "${mobile}", "answers": "[null]"}`,
  ],
])('%s refuses the body %s', async (path, body) => {
  const headers = { 'content-type': 'application/json' };
  const response = await createApp().request(`http://localhost${path}`, { method: 'POST', headers, body });
  expect(response.status).toBe(400);
});

test('a variable that the document does not declare is refused', async () => {
  const { call } = open();
  const { body } = await call('/graphql', { query: 'query now { time }', variables: { first: 20 } });
  expect(body).toMatchObject({ errors: [{ code: 'BAD_REQUEST' }] });
});

test('a session expires, and its refresh token can be used once', async () => {
  const { call, graphql, signIn } = open();
  const { access_token, refresh_token } = await signIn();
  const whoAmI = (token?: string) => graphql('{ get_auth_me { username } }', token);
  expect(await whoAmI(access_token)).toMatchObject({ data: { get_auth_me: { username } } });
  await call('/sandbox/clock', { forward: 61 * 60_000 });
  expect(await whoAmI(access_token)).toMatchObject({ errors: [{ code: 'UNAUTHENTICATED' }] });
  const refresh = () => graphql(`mutation { refresh_token(refresh_token: "${refresh_token}") { access_token } }`);
  const { data } = await refresh();
  expect(await whoAmI(data.refresh_token?.access_token)).toMatchObject({ data: { get_auth_me: { username } } });
  expect(await refresh()).toMatchObject({ errors: [{ code: 'UNAUTHENTICATED' }] });
});

test('a payment is made once for each reference, or once its owner has approved it', async () => {
  const { call, graphql, signIn, pay, coins } = open();
  const { access_token } = await signIn();
  const before = await coins();
  await pay(access_token, 100, 'a');
  expect((await pay(access_token, 100, 'a')).status).toBe(200);
  expect(await coins()).toBeCloseTo(before - 100, 2);

  await call('/sandbox/trouble', { operation: 'test/pay', kind: 'approve' });
  const held = await pay(access_token, 50, 'b');
  const id = held.headers.get('x-risk-id');
  expect([held.status, held.headers.get('x-risk-state')]).toEqual([402, 'AUTHORIZE']);
  expect(await coins()).toBeCloseTo(before - 100, 2);
  const prove = (mpin: string) =>
    graphql(
      `mutation { transaction_verify_mpin(
        store_username: "${username}", mpin: "${mpin}", assessment_id: "${id}", transaction_type: "TELCO_LOAD"
      ) { verified } }`,
      access_token,
    );
  expect(await prove('9999')).toHaveProperty('errors');
  expect(await coins()).toBeCloseTo(before - 100, 2);
  expect(await prove('2580')).toMatchObject({ data: { transaction_verify_mpin: { verified: true } } });
  await prove('2580');
  expect(await coins()).toBeCloseTo(before - 150, 2);
});

test('a signed-in store can prove only its own number, and set a new MPIN only for this number', async () => {
  const { graphql, signIn } = open();
  const { access_token } = await signIn();
  const ask = async (field: string, number: string) =>
    (await graphql(`mutation { ${field}(mobile_number: "${number}", mpin: "2580") { __typename } }`, access_token))
      .errors;
  for (const field of ['verify_mpin', 'set_mpin', 'reset_mpin']) {
    expect(await ask(field, '09171234515')).toMatchObject([{ message: 'Hindi ito ang number mo.' }]);
    expect(await ask(field, mobile)).toBeUndefined();
  }
});

test('a number changes only for an owner who has proved the account', async () => {
  const { call } = open();
  const signUp = servicePaths.SIGNUP_TESTING_ZT;
  const type = 'TYPE_UPDATE_STORE_MOBILE_NUMBER';
  const change = async () => {
    await call(`${signUp}otp/send-otp-to-contact-num`, { contact_no: '09180000001', type });
    const fields = { contact_no: '09180000001', old_mobile_number: mobile, type, code: usualCode };
    return (await call(`${signUp}otp/verify-otp-by-contact-num`, fields)).status;
  };
  expect(await change()).toBe(403);
  await call(`${signUp}auth/verify-mpin-by-phone-number`, { mobile, mpin: '2580' });
  expect(await change()).toBe(403);
  const answers = JSON.stringify([
    { question_id: '1', answer: 'Bantay' },
    { question_id: '2', answer: 'santol' },
  ]);
  await call(`${signUp}store-app-faq/verify-security-answer`, { mobile, answers });
  expect(await change()).toBe(200);
});

test('a store can sign up only after its owner has entered the code for its number', async () => {
  const { graphql } = open();
  const form = JSON.stringify(JSON.stringify({ contact_no: '09180000002', store_name: 'Tindahan ni Ely' }));
  await graphql(`mutation { insert_survey(form_data: ${form}) { id } }`);
  const enrol = () => graphql(`mutation { enroll_store(form_data: ${form}) { name access_token } }`);
  expect(await enrol()).toHaveProperty('errors');
  const number = 'mobile_number: "09180000002", request_type: "signup"';
  await graphql(`mutation { generate_otp(${number}) { uuid } }`);
  await graphql(`mutation { verify_otp(${number}, code: "${usualCode}") { access_token } }`);
  expect(await enrol()).toMatchObject({ data: { enroll_store: { name: 'Tindahan ni Ely' } } });
});

test('every page of help can be read', async () => {
  const app = createApp();
  const answers = Object.values(helpPages).map((path) => app.request(`/world/help${pagePaths.HELP_BASE_URL}${path}`));
  expect((await Promise.all(answers)).map(({ status }) => status)).toEqual(answers.map(() => 200));
});

import { readAgentCode } from '@/auth/signIn/rules/agentCode';
import { describeBlock } from '@/auth/signIn/rules/loginBlock';
import { mpinOtpScreenTexts } from './mpinScreenTexts';
import { toSentNumber } from './sentNumber';

test.each(['917 555 0142', '(917) 555 0142', '09175550142', '0917-555-0142', '+63 917 555 0142', '639175550142'])(
  '%s is sent as a 0 and ten digits, and shown without the middle ones',
  (written) => {
    expect(toSentNumber(written)).toBe('09175550142');
    expect(mpinOtpScreenTexts.subTitle(written)).toContain('917****142');
  },
);

test('the edition with another country code sends it before the last ten digits', () => {
  jest.isolateModules(() => {
    jest.doMock('@/platform/host/runtimeSettings', () => ({ runtimeSettings: () => ({ edition: 'nuro' }) }));
    const { toSentNumber: send } = require('./sentNumber') as typeof import('./sentNumber');
    const { applyMask } = require('@/ui/fields/textMask') as typeof import('@/ui/fields/textMask');
    const written = ['09876543210', '+91 98765 43210', '9876543210'];
    expect(written.map(send)).toEqual(Array(3).fill('+919876543210'));
    expect(written.map((number) => applyMask('(999) 999 9999', number))).toEqual(Array(3).fill('(987) 654 3210'));
  });
});

test('a block is given in hours, and its end in local time', () => {
  for (const login_blocked_until of ['2026-05-02 03:00:00', '2026-05-02T03:00:00Z']) {
    expect(describeBlock({ login_blocked_time: 480, login_blocked_until })).toEqual({
      hours: '8',
      until: 'May 02, 11:00AM',
    });
  }
  expect(describeBlock({ login_blocked_time: 480 })).toEqual({ hours: '4', until: '' });
});

test('only the code of an agent signs a store in', () => {
  const agent = { code: 'A1', username: 'agent.tomas' };
  expect(readAgentCode(JSON.stringify({ ...agent, more: 1 }))).toEqual(agent);
  expect(readAgentCode('{"code":2024,"username":"agent.tomas"}')).toEqual({ ...agent, code: '2024' });
  for (const other of ['{"code":"A1","username":""}', '{"code":"A1"}', '"A1"', 'null', '[]']) {
    expect(readAgentCode(other)).toBeUndefined();
  }
  expect(() => readAgentCode('https://example.com')).toThrow();
});

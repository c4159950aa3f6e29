import { analyticsServices, takeHandedOver } from './analyticsServices';
import { log, recordError } from './crashReports';

const reported = (error: unknown) => {
  takeHandedOver();
  recordError(error);
  return takeHandedOver()[0]?.values[0];
};

test('a report names the failure, but not the data of the request', () => {
  const failure = Object.assign(new Error('Wrong code'), {
    name: 'RequestFailure',
    networkError: { statusCode: 401, headers: { authorization: 'Bearer secret' }, result: { code: '123456' } },
  });
  expect(reported(failure)).toMatchObject({ name: 'RequestFailure', message: 'Wrong code · 401' });
  expect(JSON.stringify(Object.entries(reported(failure) as object))).not.toMatch(/secret|123456/);
});

test.each([
  ['a text', 'a text'],
  [undefined, 'undefined'],
  [{ message: 'from a record' }, 'from a record'],
])('anything can be reported: %p', (error, message) => expect(reported(error)).toMatchObject({ message }));

test('a report does not throw when the service fails', () => {
  for (const operation of ['recordError', 'log'] as const) {
    jest.spyOn(analyticsServices.crashes, operation).mockImplementation(() => {
      throw new Error('no connection');
    });
  }
  expect(() => [recordError(new Error('x')), log('step')]).not.toThrow();
});

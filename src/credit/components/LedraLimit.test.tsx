import { render, screen } from '@testing-library/react-native';
import { MyLedraDashboard } from '@/credit/rules/content/dashboard';
import { LedraLimit } from './LedraLimit';

jest.mock('@/analytics/timing', () => ({ callTTIEvent: jest.fn(), getCurrentTime: () => 1 }));
jest.mock('@/analytics/screenHistory', () => ({ screenHistory: () => ({}) }));

test.each([
  [8000, 1],
  [undefined, 0],
])('a credit line with the highest limit %s names it %i times', (maxLimit, times) => {
  render(<LedraLimit type={MyLedraDashboard.vudarur} amount={500} maxLimit={maxLimit} testID="limit" />);
  expect(screen.queryAllByText(/Max limit/).length).toBe(times);
});

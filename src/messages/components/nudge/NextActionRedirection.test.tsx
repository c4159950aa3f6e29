import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { redirect } from '@/core/links';
import { connectSlices } from '@/core/state/connectSlices';
import { NextActionRedirection } from './NextActionRedirection';

jest.mock('@/core/links', () => ({ redirect: jest.fn() }));

test('a next step doesn’t open by itself over a web page, and no longer says so', async () => {
  jest.useFakeTimers();
  let isFocused = true;
  await render(
    <Provider store={connectSlices(screensHistorySlice)}>
      <NavigationContext.Provider value={{ isFocused: () => isFocused } as never}>
        <NextActionRedirection autoRedirect defaultCTAText="Sell load" nextActionNudge={{}} />
      </NavigationContext.Provider>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('Sell load')).toBeNull();
  isFocused = false;
  await act(() => jest.advanceTimersByTime(5000));
  expect(redirect).not.toHaveBeenCalled();
  expect(screen.getByText('Sell load')).toBeOnTheScreen();
});

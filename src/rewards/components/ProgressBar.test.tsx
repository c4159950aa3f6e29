import { render } from '@testing-library/react-native';
import type { DimensionValue } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { VoucherSource } from '@/contract/promotions';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';

const drawn = (props: ProgressBarProps) =>
  render(
    <Provider store={store}>
      <ProgressBar {...props} />
    </Provider>,
  );

test.each<[string | undefined, boolean]>([
  ['Add 6 more!', true],
  [undefined, true],
  ['0', false],
  ['', false],
  ['-3', false],
])('with "%s" missing', (remaining, isDrawn) => {
  expect(Boolean(drawn({ remaining }).queryByRole('progressbar'))).toBe(isDrawn);
});

test.each<[ProgressBarProps['source'], DimensionValue]>([
  [VoucherSource.ALL, '100%'],
  [VoucherSource.CART, 40],
  [VoucherSource.HOME, 40],
  [VoucherSource.BUY_CUSTOM_LIST, 60],
])('in the list "%s" it is %s wide', (source, width) => {
  expect(drawn({ source, progressBarWidth: 100 }).getByRole('progressbar')).toHaveStyle({ width });
});

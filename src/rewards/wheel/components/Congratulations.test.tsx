import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { Congratulations } from './Congratulations';

jest.mock('@/ui/illustrations/ZTIcons', () => ({ ZTIcons: () => null }));

const ways = {
  hasTopUp: false,
  shouldSpinAgain: false,
  onStepReset: () => {},
  leave: () => {},
  openDeals: () => {},
  runClickButtonEvent: () => {},
};

test.each(['REBATE', 'FMCG_PROMO'])(
  'a prize of the type %s without details shows its name, and no false sum',
  (type) => {
    render(
      <Provider store={store}>
        <Congratulations reward={{ id: '1', name: '₱5 Tokara', type }} {...ways} />
      </Provider>,
    );
    expect(screen.getByText('₱5 Tokara')).toBeVisible();
    expect(screen.queryByText(/₱0/)).toBeNull();
  },
);

import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { connectSlices } from '@/core/state/connectSlices';
import type { ServicePaymentOutcome, ServicePayments } from '@/eservices/payment/requests/servicePayments';
import { showToast } from '@/platform/messages/toast';
import { usePayment } from '@/services/payments/usePayment';
import { withPurchase } from './endings';
import { useServicePayment } from './useServicePayment';

jest.mock('@/platform/storage/files', () => ({}));
jest.mock('@/services/payments/usePayment', () => ({ usePayment: jest.fn(() => ({ pay: jest.fn() })) }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('./paymentReports', () => ({ reportEnd: jest.fn(), reportSending: jest.fn() }));

connectSlices(paymentDetailsSlice);

const outcome: ServicePaymentOutcome = {
  standing: 'paid',
  isEarlier: false,
  text: '',
  payment: { reference: 'B-1', startedAt: 0, details: { name: 'Meralink' } },
};

test('a result that comes behind another screen is told once, on return or when the paying screen closes', async () => {
  let isFocused = true;
  const listeners: Record<string, () => void> = {};
  const addListener = (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  };
  const screen = { isFocused: () => isFocused, addListener } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={screen}>{children}</NavigationContext.Provider>
  );
  const service = { end: () => ({ status: TRANSACTION_STATUS.SUCCESSFUL }) } as unknown as ServicePayments;
  const onResult = jest.fn();
  const payBehind = async () => {
    isFocused = true;
    const opened = await renderHook(
      () => useServicePayment({ eServiceType: 'billers', service, isSecondTry: false, purchase: {}, onResult }),
      {
        wrapper,
      },
    );
    isFocused = false;
    await act(() => listeners.blur?.());
    await act(() => jest.mocked(usePayment).mock.lastCall?.[1].onPaid(outcome as never));
    return opened;
  };

  const returned = await payBehind();
  expect(onResult).not.toHaveBeenCalled();
  await act(() => listeners.focus?.());
  await returned.unmount();
  expect([onResult.mock.calls.length, jest.mocked(showToast).mock.calls.length]).toEqual([1, 0]);

  const left = await payBehind();
  await left.unmount();
  expect(onResult).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ kind: 'good' }));
});

test('a cash-in without an answer still tells whom it is for, and how much', () => {
  const purchase = { inputNumber: '9185550100', amountInfo: { principalAmount: 500, totalAmount: 490 } };
  const told = withPurchase({ status: TRANSACTION_STATUS.PROCESSING, amount: undefined }, 'wallets', purchase);
  expect(told).toMatchObject({ customer_number: '09185550100', amount: 500 });
});

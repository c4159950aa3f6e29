import { LedraCreditTypes } from '@/contract/credit';
import { getLedraOptionProps, type LedraKind, setLedraPaymentOptions } from './ledraOptions';
import { PAYMENT_OPTION_IDS, PAYMENT_OPTIONS } from './orderPaymentConstants';

const { REGULAR, INSTALLMENT } = LedraCreditTypes;
const { LEDRA, ONE_TIME_PAYMENT, INSTALLMENT_PAYMENT } = PAYMENT_OPTION_IDS;
const credit: LedraKind = { ledraAmount: 2000, ledraMinCredit: 100, creditServiceOptions: [{ type: 'SERVICE' }] };

interface Case {
  types?: readonly (typeof REGULAR | typeof INSTALLMENT)[];
  amount?: number;
  regular?: LedraKind;
  installment?: LedraKind;
  isBlocked?: boolean;
  isDailyLimitMaxed?: boolean;
}

/** Returns the ids of the rows for store credit, as they are sorted. For a disabled row, it returns the reason. */
const rows = ({ types = [REGULAR, INSTALLMENT], amount = 1000, ...more }: Case) => {
  const dailyLimitInfo = { isDailyLimitMaxed: more.isDailyLimitMaxed };
  const props = getLedraOptionProps({
    isLedraOptionDisabled: more.isBlocked,
    availableLedraOptions: types.map((creditType) => ({ creditType })),
    regularOption: more.regular ?? credit,
    installmentOption: more.installment ?? credit,
    amount,
    dailyLimitInfo,
    checkIsLimitAvailable: true,
  });
  return PAYMENT_OPTIONS.filter(({ type }) => type === 'led-ra')
    .map((option) => setLedraPaymentOptions({ option, showLedra: true, dailyLimitInfo, ...props }))
    .filter(({ showComponent }) => showComponent)
    .sort((a, b) => a.orderId - b.orderId)
    .map(({ id, isDisabled, subtitle, subOptionId }) => (isDisabled ? subtitle : subOptionId ? [id, subOptionId] : id));
};

const [option] = PAYMENT_OPTIONS.filter(({ id }) => id === LEDRA);

test.each<[string, Case, unknown[]]>([
  ['both kinds are listed under the row for store credit', {}, [LEDRA, ONE_TIME_PAYMENT, INSTALLMENT_PAYMENT]],
  ['a single kind is chosen with the row for store credit', { types: [REGULAR] }, [[LEDRA, ONE_TIME_PAYMENT]]],
  ['installments alone are chosen with that row, too', { types: [INSTALLMENT] }, [[LEDRA, INSTALLMENT_PAYMENT]]],
  ['too small a purchase', { types: [REGULAR], amount: 50 }, [option?.minimumAmountText?.('100.00')]],
  ['above the limit', { amount: 2500 }, [option?.inSufficientLimit]],
  ['blocked', { isBlocked: true }, [option?.blockedText]],
  ['the limit of the day is used up', { isDailyLimitMaxed: true }, [option?.dailyLimitMaxedText]],
  [
    'a kind that can be used comes before one that can not',
    { regular: { ...credit, ledraMinCredit: 1500 } },
    [LEDRA, INSTALLMENT_PAYMENT, option?.minimumAmountText?.('1,500.00')],
  ],
])('%s', (_, given, expected) => {
  expect(rows(given)).toEqual(expected);
});

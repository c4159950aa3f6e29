import { mpinMessageParts } from '@/contract/mpinMessages';
import { inOtherWay } from './otherWays';

const [, triesLeft] = mpinMessageParts.BESES_PA_PARA_SUBUKANG_MULI;
const daily = { type: 'OVERALL', daily_available_limit: '50.00' };
const bill = (id: number, plan?: number) => ({ id, ledra_installment_credit_info_id: plan });

test.each<[string, unknown, unknown]>([
  ['a size', { trade_name: 'Gatasa 80 g', size: '80 g' }, { trade_name: 'Gatasa', size: '80 g' }],
  ['a wrong MPIN', { message: `You have 2 ${triesLeft}` }, { message: 'You have 2 tries left' }],
  ['a sale', { status: 'SUCCESSFUL' }, { status: 'SUCCESS' }],
  ['a deal', { redirection_link: 'storeline://open/home' }, { redirection_link: null }],
  ['the current bill', { id: -1, due_date: '2027-01-05' }, { id: -1, due_date: null }],
  ['a sum of the club', { remainingLimit: 300 }, { remainingLimit: '300.00' }],
  [
    'credit limits',
    { data: [{ type: 'OVERALL' }, { type: 'SERVICE' }, daily] },
    { data: [{ type: 'SERVICE' }, daily] },
  ],
  ['open bills', { data: [bill(1), bill(2, 7), bill(3), bill(4, 7)] }, { data: [bill(1), bill(2, 7), bill(3)] }],
])('%s in the way of another service', (_, sent, received) => {
  expect(JSON.parse(JSON.stringify(sent), inOtherWay)).toEqual(received);
});

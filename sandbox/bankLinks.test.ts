import type { LinkedBankAccount } from '@/contract/records/bank';
import { restPaths } from '@/contract/restPaths';
import { servicePaths } from '@/contract/services';
import { openStore } from './openStore';

const { GET_LINKED_BANK_ACCOUNTS, RELINK_ACCOUNT, UNLINK_ACCOUNT } = restPaths.TOKARA_WALLET;
const payments = servicePaths.PAYMENTS_API_BASE_URL;

const open = async () => {
  const shop = await openStore();
  const accounts = async (): Promise<LinkedBankAccount[]> =>
    (await shop.get(payments + GET_LINKED_BANK_ACCOUNTS)).data.accounts;
  await shop.steer('stores/rosa.sarisari', { credit: { limit: 8000, used: 600, overdue: 600 } }, 'PATCH');
  return {
    accounts,
    relink: ({ id, xendit_source_id }: LinkedBankAccount) =>
      shop.post(payments + RELINK_ACCOUNT, { xendit_source_id, xendit_account_id: id }),
    unlink: (xendit_account_id: number) => shop.post(payments + UNLINK_ACCOUNT, { xendit_account_id }),
    payBill: (id: number, amount = 600) =>
      shop.post(servicePaths.VELORA_API_BASE_URL + restPaths.MY_LEDRA.INITIATE_PAYMENT, {
        ...{ bill_id: 901, reference_id: 'a', amount, provider_payload: JSON.stringify({ xendit_account_id: id }) },
      }),
  };
};

test('an account pays a bill of its own store while its link holds, and stays linked until then', async () => {
  const shop = await open();
  const [good, , , lapsed] = (await shop.accounts()) as [LinkedBankAccount, unknown, unknown, LinkedBankAccount];
  for (const asked of [shop.payBill(lapsed.id), shop.payBill(1), shop.payBill(good.id, 599)]) {
    expect(await asked).toMatchObject({ success: false });
  }
  const { data } = await shop.payBill(good.id);
  expect(data.payment_service_resp.payment_payload.checkout_url).toContain('/pages/');
  expect((await shop.payBill(good.id)).data).toEqual(data);
  expect((await shop.unlink(good.id)).success).toBe(false);
});

test('only a link that has lapsed is mended; an account is unlinked once, however often that is asked', async () => {
  const shop = await open();
  const [good, other, , lapsed] = (await shop.accounts()) as LinkedBankAccount[];
  expect((await shop.relink(good!)).success).toBe(false);
  expect((await shop.relink(lapsed!)).success).toBe(true);
  await shop.unlink(other!.id);
  expect((await shop.unlink(other!.id)).data).toEqual({ id: other!.id });
  expect(await shop.accounts()).toHaveLength(3);
});

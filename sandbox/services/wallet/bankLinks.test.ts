import { restPaths } from '@/contract/paths/restPaths';
import { servicePaths } from '@/contract/paths/services';
import type { LinkedBankAccount } from '@/contract/records/bank';
import type { LedraBillRecord } from '@/contract/records/credit';
import { openStore } from '../../openStore';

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
    payBill: (id: number, amount = 600, reference_id = 'a') =>
      shop.post(servicePaths.VELORA_API_BASE_URL + restPaths.MY_LEDRA.INITIATE_PAYMENT, {
        bill_id: 901,
        reference_id,
        amount,
        provider_payload: JSON.stringify({ xendit_account_id: id }),
      }),
    payByCoins: (client_order_id: string) =>
      shop.post(servicePaths.VELORA_API_BASE_URL + restPaths.MY_LEDRA.CLEAR_CREDIT, {
        bill_id: 901,
        client_order_id,
        amount: 600,
      }),
    bills: async (): Promise<LedraBillRecord[]> =>
      (await shop.get(servicePaths.VELORA_API_BASE_URL + restPaths.MY_LEDRA.GET_CREDIT_INFO_LIST)).data,
    wait: (forward: number) => shop.steer('clock', { forward }),
  };
};

test("an account can pay a bill of its own store, and can't be unlinked during the payment", async () => {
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

test('only an expired link can be renewed, and an account is unlinked only once', async () => {
  const shop = await open();
  const [good, other, , lapsed] = (await shop.accounts()) as LinkedBankAccount[];
  expect((await shop.relink(good!)).success).toBe(false);
  expect((await shop.relink(lapsed!)).success).toBe(true);
  await shop.unlink(other!.id);
  expect((await shop.unlink(other!.id)).data).toEqual({ id: other!.id });
  expect(await shop.accounts()).toHaveLength(3);
});

test("a bill can't be paid in another way while the bank's page is open, for half an hour at most", async () => {
  const shop = await open();
  const [{ id }] = (await shop.accounts()) as [LinkedBankAccount];
  const status = async () => (await shop.bills())[0]?.status;
  await shop.payBill(id);
  expect(await status()).toBe('PAYMENT_CONFIRMATION_PENDING');
  for (const second of [shop.payBill(id, 600, 'b'), shop.payByCoins('c')]) {
    expect(await second).toMatchObject({ code: 'NOT_PAID' });
  }
  await shop.wait(31 * 60_000);
  expect(await status()).toBe('ACTIVE');
  expect(await shop.payByCoins('d')).toMatchObject({ success: true });
});

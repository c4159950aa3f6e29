import { runOperation } from '@/services/requests/runOperation';
import { SignedOut } from '@/services/requests/runSignedIn';
import { updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { Toast } from '@/ui/components/Toast';

export const GET_STORE_CASH_ON_HAND = `
  query GetStoreCash {
    get_store_cash { id cash cash_updated_at }
  }
`;

interface Answer {
  get_store_cash?: { cash?: number | string | null; cash_updated_at?: string | null } | null;
}

const location = 'GET_STORE_CASH_ON_HAND';

/** Asks for the cash that the store has said to have. */
export const runGetStoreCashOnHand = async () => {
  updateCashManagerContext({ cashOnHandLoading: true });
  try {
    const { get_store_cash: found } = await runOperation<Answer>({
      query: GET_STORE_CASH_ON_HAND,
      location,
    });
    updateCashManagerContext({
      cashOnHand: found?.cash ?? null,
      cashUpdatedAt: found?.cash_updated_at ?? null,
      cashOnHandLoading: false,
    });
  } catch (error) {
    if (error instanceof SignedOut) return;
    updateCashManagerContext({ cashOnHandLoading: false });
    Toast({ message: `Fetch cash on hand: ${(error as Error).message}` });
  }
};

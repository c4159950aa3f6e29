import { coinGroups } from '@/contract/coins';
import { billStatusCodes } from '@/contract/eServiceCodes';
import { payment } from '../../payment';
import { notPaid, type RestCall, type Service } from '../../service';
import { digitalProductsOf, digitalProviders } from '../../world/eservices/eServices';
import { money } from '../../world/money';
import { addActivity } from '../../world/orders/activities';
import { payWithCoins } from '../../world/wallet/coins';

const wanted = ({ world, body }: RestCall) => {
  const { sku, provider } = Object(body.payload) as { sku?: string; provider?: number };
  const product = digitalProductsOf(world).find(
    (one) => one.sku === sku || (one.name === sku && one.providerId === Number(provider)),
  );
  if (!product) throw notPaid('Wala na ang produktong ito.', 'This product is no longer sold.');
  return product;
};

export default {
  rest: {
    DIGITAL_PRODUCTS_API_BASE_URL: {
      'GET providers/:id/skus': ({ world, path }) => ({
        status: billStatusCodes.STATUS_SUCCESSFUL,
        skus: digitalProductsOf(world)
          .filter(({ providerId }) => providerId === Number(path.id))
          .map(({ sku, name, price }) => ({ id: sku, code: sku, name, amount: price })),
      }),
      'POST transactions/': payment({
        reference: ({ headers }) => headers.get('client-request-id'),
        amount: (call) => wanted(call).price,
        pay: (call, amount) => {
          const { world, store, body, headers } = call;
          if (String(body.storeId) !== store.storeId)
            throw notPaid('Hindi ito ang tindahan mo.', "This isn't your store.");
          const { providerId, name } = wanted(call);
          const provider = digitalProviders.find(({ id }) => id === providerId)?.name ?? '';
          payWithCoins(world, store, { amount, group: coinGroups.services, title: provider, details: name });
          const code = world.newId('PIN-');
          addActivity(world, store, {
            subcategory: 'TELCO',
            provider_name: provider,
            // The history shows the customer's code, so that the owner finds it even if the answer to the purchase is
            // lost.
            product_offering: `${name}: ${code}`,
            user_reference_no: headers.get('client-request-id') ?? undefined,
            app_status: 'SUCCESSFUL',
            txn_amount: money(amount),
            total_amount_paid: money(amount),
            payment_method: 'tokara',
          });
          return { coupon: { code } };
        },
      }),
    },
  },
} satisfies Service;

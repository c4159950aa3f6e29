import { type Call, Refusal, type Service } from '../../service';
import { remind } from '../../world/catalog/reminders';
import { localTime } from '../../world/time';

export default {
  schema: `
    type StockReminder {
      id: String fmcg_account_id: String username: String target_ids: [String] memo_time: String reminder_label: String
      target_product_names: [String]
    }
    extend type Mutation { back_in_stock_nudges_handler(product_id: String!): StockReminder }
  `,
  graphql: {
    back_in_stock_nudges_handler: ({ product_id }: { product_id: string }, { world, store }: Call) => {
      const reminder = remind(world, store, product_id);
      if (!reminder) throw new Refusal(['Wala na ang produktong ito.', 'This product is no longer sold.']);
      return {
        id: reminder.id,
        fmcg_account_id: store.accountId,
        username: store.username,
        target_ids: [product_id],
        memo_time: localTime(reminder.askedAt),
        reminder_label: 'BACK_IN_STOCK',
        target_product_names: [reminder.name],
      };
    },
  },
} satisfies Service;

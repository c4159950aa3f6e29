import type { Service } from '../service';

const schema = `
  type StoreCash { id: String cash: Float cash_updated_at: String }
  extend type Query { get_store_cash: StoreCash }
`;

/** The cash that a store says to have; none has said so yet. */
export default { schema, graphql: { get_store_cash: () => null } } satisfies Service;

import type { Call, Service } from '../service';
import { customersOf } from '../world/customers';

const schema = `
  type Sukis { cursor: String collection: [Suki] }
  type Suki {
    id: String phone_number: String first_name: String last_name: String updated_at: String created_at: String
    suki_id: String active_services: String
  }
  extend type Query { list_sukis(last_updated_at: String!): Sukis }
`;

export default {
  schema,
  graphql: {
    /** Those that are new or have changed since the mark, which may fall on one of them. */
    list_sukis: ({ last_updated_at: mark }: { last_updated_at: string }, { world, store }: Call) => ({
      cursor: '',
      collection: customersOf(world, store)
        .filter(({ created_at, updated_at }) => created_at >= mark || updated_at >= mark)
        .sort((one, other) => other.created_at.localeCompare(one.created_at)),
    }),
  },
} satisfies Service;

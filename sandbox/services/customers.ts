import { SUKI_SERVICES } from '@/contract/customers';
import type { Call, Service } from '../service';
import { day, utcTime } from '../world/time';
import { perWorld } from '../world/world';

const schema = `
  type Sukis { cursor: String collection: [Suki] }
  type Suki {
    id: String phone_number: String first_name: String last_name: String updated_at: String created_at: String
    suki_id: String active_services: String
  }
  extend type Query { list_sukis(last_updated_at: String!): Sukis }
`;

const names = [
  ['Ben', 'Aguila'],
  ['Celia', 'Domingo'],
  ['Jun', 'Estrella'],
  ['Mylene', 'Pascual'],
  ['Tatay Ambo', ''],
];

/** The regular customers of each store, the newest first. */
const sukisOf = perWorld((world) => {
  const usual = names.map(([first_name = '', last_name = ''], index) => ({
    id: `${81 + index}`,
    phone_number: `+63918555010${index}`,
    first_name,
    last_name,
    created_at: utcTime(world.now() - (index + 1) * day),
    updated_at: utcTime(world.now() - (index + 1) * day),
    suki_id: `S${810 + index}`,
    active_services: index % 2 ? SUKI_SERVICES.SUKI_BOOK : `${SUKI_SERVICES.SUKI_BOOK},${SUKI_SERVICES.TELCO_BOOK}`,
  }));
  return new Map(world.stores.map((store) => [store.username, store.orderCount ? [...usual] : []]));
});

export default {
  schema,
  graphql: {
    list_sukis: ({ last_updated_at }: { last_updated_at: string }, { world, store }: Call) => ({
      cursor: '',
      collection: (sukisOf(world).get(store.username) ?? []).filter(({ created_at }) => created_at > last_updated_at),
    }),
  },
} satisfies Service;

import { approvePayment } from '../../approval';
import { type Call, Refusal, type Service } from '../../service';
import { checkCode } from '../../world/account/codes';
import { checkMpin } from '../../world/account/mpin';
import { authMethods, sendStoreCode } from '../../world/account/proofs';

const schema = `
  type Verification { verified: Boolean }
  extend type Query {
    transactions_get_auth_method_status(store_username: String!, device_id: String, transaction_type: String): AuthMethods
  }
  extend type Mutation {
    transaction_generate_otp(
      store_username: String!, transaction_type: String, delivery_channel: String, device_intelligence: JSON
    ): SentCode
    transaction_verify_otp(
      store_username: String!, otp: String!, assessment_id: String, transaction_type: String!,
      device_intelligence: JSON, service: String
    ): Verification
    transaction_verify_mpin(
      store_username: String!, mpin: String!, assessment_id: String, transaction_type: String!, device_intelligence: JSON
    ): Verification
  }
`;

interface Arguments {
  store_username: string;
  transaction_type?: string;
  delivery_channel?: string;
  assessment_id?: string;
  otp?: string;
  mpin?: string;
}

/**
 * The signed-in store. Refuses a request that names another store, because owners can approve only their own payments.
 */
const owner = ({ store_username }: Arguments, { store }: Call) => {
  if (store.username !== store_username)
    throw new Refusal(['Sa ibang tindahan ang bayad na ito.', 'This payment belongs to another store.']);
  return store;
};

const approve = async ({ assessment_id }: Arguments, { world, store }: Call) => {
  if (assessment_id) await approvePayment(world, store.username, assessment_id);
  return { verified: true };
};

const purpose = 'transaction';

export default {
  schema,
  graphql: {
    transactions_get_auth_method_status: (args: Arguments, call: Call) => authMethods(call.world, owner(args, call)),
    transaction_generate_otp: (args: Arguments, call: Call) => {
      const store = owner(args, call);
      return sendStoreCode(call.world, store, store.mobile, purpose, args.delivery_channel);
    },
    transaction_verify_otp: (args: Arguments, call: Call) => {
      checkCode(call.world, owner(args, call).mobile, purpose, args.otp);
      return approve(args, call);
    },
    transaction_verify_mpin: (args: Arguments, call: Call) => {
      checkMpin(call.world, owner(args, call), args.mpin, 'ERROR_MAY');
      return approve(args, call);
    },
  },
} satisfies Service;

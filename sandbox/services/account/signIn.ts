import { type Call, Refusal, type Service, unauthenticated } from '../../service';
import { checkCode } from '../../world/account/codes';
import { checkMpin } from '../../world/account/mpin';
import { authMethods, refuseOtherNumber, sendStoreCode } from '../../world/account/proofs';
import { issueMpinResetToken, issueTokens, refreshTokens } from '../../world/account/tokens';
import type { Store } from '../../world/store';
import { hour, utcTime } from '../../world/time';
import { noAccount, type World } from '../../world/world';

const schema = `
  type Tokens { access_token: String refresh_token: String }
  type SentCode { uuid: String }
  type Acknowledgement { message: String }
  type AuthMethods { otp: JSON mpin: MpinMethod }
  type MpinMethod { blocked: Boolean blocked_until: String status: String }
  type AuthMe { id: String username: String }
  type AgentLogin {
    id: String name: String access_token: String id_token: String
    vantiro_partner: String vantiro_config: String refresh_token: String
  }
  type AgentLoginEligibility { is_allow_qr_login: Boolean }
  extend type Query {
    verify_mobile_number(mobile: String): Acknowledgement
    get_auth_methods(mobile_number: String, request_type: String): AuthMethods
    get_auth_me: AuthMe
    get_tovra_account_login_eligibility(mobile_number: String!): AgentLoginEligibility
  }
  extend type Mutation {
    verify_user_login(username: String, password: String): Tokens
    generate_otp(mobile_number: String, delivery_channel: String, request_type: String, device_intelligence: JSON): SentCode
    verify_otp(code: String, mobile_number: String, request_type: String, device_intelligence: JSON): Tokens
    verify_mpin(mobile_number: String, mpin: String, device_intelligence: JSON): Tokens
    refresh_token(refresh_token: String, device_intelligence: JSON): Tokens
    login_qr_tovra_account(
      qr_code: String!, agent_username: String!, mobile_number: String!, device_intelligence: JSON!
    ): AgentLogin
  }
`;

/** The code on an agent's phone. Agents help new stores to sign in. */
export const agentCode = { code: 'AGENT-2024', username: 'agent.tomas' };

const refusedSignIn: { [S in Store['signIn']]?: (world: World) => Refusal } = {
  blocked: (world) =>
    new Refusal(
      ['Naka-block ang login dahil sa maraming maling OTP.', 'Login is blocked because of too many wrong codes.'],
      {
        data: {
          httpStatusCode: 403,
          login_blocked_time: 240,
          login_blocked_until: utcTime(world.now() + 4 * hour),
        },
      },
    ),
  incomplete: () =>
    new Refusal(['Hindi pa tapos ang pag-sign up.', 'The sign-up is not complete.'], { data: { httpStatusCode: 428 } }),
  onOtherDevice: () =>
    new Refusal(['May ibang account sa phone na ito.', 'This phone is linked to another account.'], {
      data: { httpStatusCode: 400 },
    }),
};

const knownStore = (world: World, mobile: unknown) => {
  const store = world.storeByMobile(mobile);
  if (!store) throw new Refusal(noAccount, { data: { httpStatusCode: 401 } });
  const refused = refusedSignIn[store.signIn]?.(world);
  if (refused) throw refused;
  return store;
};

/**
 * The store with this number. If the caller is signed in, the number must be that of the signed-in store. Otherwise, the
 * owner of another store could prove the number with the MPIN or a code of that store.
 */
const storeToProve = ({ world, visitor }: Call, mobile: unknown) => {
  refuseOtherNumber(visitor, mobile);
  return knownStore(world, mobile);
};

interface OtpArguments {
  code?: string;
  mobile_number?: string;
  request_type?: string;
  delivery_channel?: string;
}

const isSignUp = (purpose?: string) => purpose === 'signup';

export default {
  schema,
  graphql: {
    verify_mobile_number: ({ mobile }: { mobile?: string }, { world }: Call) => {
      knownStore(world, mobile);
      return { message: 'OK' };
    },
    get_auth_methods: ({ mobile_number }: OtpArguments, { world }: Call) =>
      authMethods(world, world.storeByMobile(mobile_number)),
    get_auth_me: (_: object, { store }: Call) => ({ id: store.accountId, username: store.username }),
    get_tovra_account_login_eligibility: ({ mobile_number }: OtpArguments, { world }: Call) => ({
      // The owner can sign in with an agent's QR code only if the store has never ordered.
      is_allow_qr_login: world.storeByMobile(mobile_number)?.orderCount === 0,
    }),
    verify_user_login: ({ username, password }: { username?: string; password?: string }, { world }: Call) => {
      const store = world.stores.find((one) => one.username === username && one.password === password);
      if (!store) throw new Refusal(['Mali ang username o password.', 'Wrong user name or password.']);
      return issueTokens(world, knownStore(world, store.mobile));
    },
    generate_otp: ({ mobile_number, request_type = 'login', delivery_channel }: OtpArguments, call: Call) => {
      const store = isSignUp(request_type) ? undefined : storeToProve(call, mobile_number);
      return sendStoreCode(call.world, store, mobile_number, request_type, delivery_channel);
    },
    verify_otp: ({ code, mobile_number, request_type = 'login' }: OtpArguments, call: Call) => {
      const { world } = call;
      const store = isSignUp(request_type) ? undefined : storeToProve(call, mobile_number);
      checkCode(world, mobile_number, request_type, code);
      if (!store) return {};
      return request_type === 'PASSWORD_RESET'
        ? { access_token: issueMpinResetToken(world, store), refresh_token: '' }
        : issueTokens(world, store);
    },
    verify_mpin: ({ mobile_number, mpin }: { mobile_number?: string; mpin?: string }, call: Call) => {
      const { world } = call;
      const store = storeToProve(call, mobile_number);
      if (world.device.blocked) {
        const { message, blockedTime, blockedUntil } = world.device;
        const data = { msg: message, is_device_blocked: true, blocked_time: blockedTime, blocked_until: blockedUntil };
        throw new Refusal('', { data });
      }
      checkMpin(world, store, mpin);
      store.mpinStatus = 'ACTIVE';
      return issueTokens(world, store);
    },
    refresh_token: ({ refresh_token }: { refresh_token?: string }, { world }: Call) => {
      const tokens = refreshTokens(world, refresh_token ?? '');
      if (!tokens) throw unauthenticated();
      return tokens;
    },
    login_qr_tovra_account: ({ qr_code, agent_username, mobile_number }: Record<string, string>, { world }: Call) => {
      if (qr_code !== agentCode.code || agent_username !== agentCode.username) {
        throw new Refusal(['Hindi na magagamit ang QR code na ito.', 'This QR code is not valid any more.']);
      }
      const store = knownStore(world, mobile_number);
      return { id: store.accountId, name: store.name, id_token: '', ...issueTokens(world, store) };
    },
  },
} satisfies Service;

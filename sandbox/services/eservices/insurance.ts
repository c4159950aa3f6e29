import { registration_status } from '@/contract/eServices';
import { restPaths } from '@/contract/paths/restPaths';
import type { InsuranceRegistration, RegistrationPeriod } from '@/contract/records/insurance';
import { readListText } from '../../jsonText';
import { Refusal, type RestCall, type Service } from '../../service';
import type { Words } from '../../settings';
import { loyaltyOf } from '../../world/rewards/loyalty';
import type { Store } from '../../world/store';
import { addMonths, day, localDate, startOfDay, utcTime } from '../../world/time';
import type { World } from '../../world/world';
import { page } from '../pages';

const { GET_REGISTRATION, POST_REGISTRATION, PATCH_REGISTRATION } = restPaths.INSURANCE;
const policyPage = '/pages/insurance-policy';

/** The days on which the registration begins and ends, counted from the day on which the world started. */
const periods = { coming: [10, 40], open: [-10, 20], over: [-40, -10] } as const;
const periodId = 12;

const periodOf = (world: World, { insurance }: Store): RegistrationPeriod => {
  const [from, until] = periods[insurance.period];
  const time = (days: number) => utcTime(startOfDay(world.startedAt) + days * day);
  return { id: periodId, start_at: time(from), end_at: time(until) };
};

const told = ({ world, store, base }: RestCall) => {
  const { registration } = store.insurance;
  const isCovered = registration?.status === registration_status.ACTIVE;
  return {
    ...registration,
    registration_period: periodOf(world, store),
    policy_file: isCovered ? `${base}${policyPage}` : undefined,
  };
};

const refuse = (...words: Words) => new Refusal(words);

/** Refuses a request if it names another store, if the period is over, or if the store hasn't earned the insurance. */
const checkStore = ({ world, store, body }: RestCall) => {
  const { earnedPoints, targetPoints } = loyaltyOf(world, store);
  const isEarned = { coming: earnedPoints >= targetPoints, open: store.tier === 'GOLD' };
  const { start_at, end_at } = periodOf(world, store);
  const now = utcTime(world.now());
  const stage = now < start_at ? 'coming' : now < end_at ? 'open' : 'over';
  if (String(body.account_id) !== store.accountId || String(body.registration_period_id) !== String(periodId)) {
    throw refuse('Hindi ito ang registration ng tindahan mo.', "This isn't your store's registration.");
  }
  if (stage === 'over') throw refuse('Tapos na ang registration.', 'The registration is over.');
  if (!isEarned[stage]) throw refuse('Para ito sa mga Gold na tindahan.', 'This is for gold stores.');
};

const needed = [
  'firstname',
  'middlename',
  'lastname',
  'birthdate',
  'mobile',
  'citizenship',
  'birthplace',
  'gender',
  'marital_status',
] as const;

const isMobile = (number: unknown) => /^\+63[1-9]\d{9}$/.test(String(number));

const registrationIn = ({ world, body }: RestCall): InsuranceRegistration => {
  const fields = Object.fromEntries(needed.map((name) => [name, String(body[name] ?? '')]));
  const beneficiaries = readListText(body.beneficiaries);
  const [beneficiary] = beneficiaries;
  const named = [beneficiary?.firstname, beneficiary?.lastname, beneficiary?.relationship];
  if ([...Object.values(fields), ...named].some((value) => !value)) {
    throw refuse('May kulang na detalye.', 'A detail is missing.');
  }
  if (!isMobile(fields.mobile) || !isMobile(beneficiary?.mobile)) {
    throw refuse('Hindi tama ang mobile number.', "This mobile number isn't right.");
  }
  const bornBefore = (years: number) => localDate(addMonths(world.now(), -12 * years));
  const { birthdate = '' } = fields;
  if (birthdate > bornBefore(18) || birthdate <= bornBefore(64)) {
    throw refuse('Para ito sa 18 hanggang 63 na taong gulang.', 'This is for ages 18 to 63.');
  }
  return { ...fields, beneficiaries };
};

/** The free insurance of gold stores. A store registers once for each period. */
export default {
  rest: {
    INSURANCE_API_BASE_URL: {
      [`GET ${GET_REGISTRATION}`]: told,
      [`POST ${POST_REGISTRATION}`]: (call) => {
        const { world, store } = call;
        if (store.insurance.registration?.registration_period_id !== periodId) {
          checkStore(call);
          store.insurance.registration = {
            ...registrationIn(call),
            id: world.newId(),
            status: registration_status.PENDING,
            for_user_approval: false,
            registration_period_id: periodId,
          };
        }
        return told(call);
      },
      [`PATCH ${PATCH_REGISTRATION.replace('{id}', ':id')}`]: (call) => {
        const { registration } = call.store.insurance;
        if (!registration || String(registration.id) !== call.path.id) {
          throw refuse('Wala kang ganitong registration.', 'You have no such registration.');
        }
        if (registration.status === registration_status.ACTIVE) {
          throw refuse('Nagsimula na ang policy mo.', 'Your policy has begun already.');
        }
        Object.assign(registration, registrationIn(call), { for_user_approval: false });
        return told(call);
      },
    },
  },
  pages: {
    [policyPage]: ({ world }) =>
      page(
        world,
        ['Insurance policy', 'Insurance policy'],
        [
          'Sakop nito ang may-ari ng tindahan sa loob ng isang taon, habang Gold ang tindahan.',
          'It covers the owner of the store for a year, while the store is Gold.',
        ],
        ['Aksidente: hanggang ₱20,000. Pagkamatay: ₱50,000.', 'Accidents: up to ₱20,000. Death: ₱50,000.'],
        [
          'Para mag-claim, tumawag sa hotline at ihanda ang valid ID mo.',
          'To claim, call the hotline and have your valid ID at hand.',
        ],
      ),
  },
} satisfies Service;

/*
 * Keeps the customers of a store's credit book and makes payment reminders for them. A new
 * customer takes two steps: `register_suki` sends a code and keeps the names, then
 * `verify_suki_registration` checks the code and adds the customer through `takeUp`.
 * `add_to_suki_book` goes to `takeUp` without a code. These three pass the number through
 * `readNumber` first, because customers are found by the exact text of their number.
 */
import { CustomerCreationTypes, SUKI_SERVICES } from '@/contract/customers';
import type { SukiRecord } from '@/contract/records/customer';
import { type Call, Refusal, type Service } from '../../service';
import { checkCode, customerPurpose, sendCode } from '../../world/account/codes';
import { inPesos } from '../../world/money';
import { customersOf } from '../../world/storetools/customers';
import { utcTime } from '../../world/time';
import { perStore } from '../../world/world';

const schema = `
  type Sukis { cursor: String collection: [Suki] }
  type Suki {
    id: String phone_number: String mobile_number: String first_name: String last_name: String updated_at: String
    created_at: String suki_id: String active_services: String
  }
  type SukiReminder {
    amount: String message: String status: String mobile_number: String id: String created_at: String updated_at: String
  }
  extend type Query { list_sukis(last_updated_at: String!): Sukis }
  extend type Mutation {
    register_suki(phone_number: String! first_name: String! last_name: String! creation_type: String): Suki
    verify_suki_registration(phone_number: String! otp: String!): Suki
    add_to_suki_book(mobile_number: String! first_name: String! last_name: String): Suki
    send_reminder(id: String! amount: String!): SukiReminder
  }
`;

interface Names {
  first_name: string;
  last_name: string;
}

/**
 * The names of new customers, by phone number. `provedBy` is the code that verifies the number. It is missing until the
 * owner has entered the code.
 */
const registrationsOf = perStore(() => new Map<string, Names & { provedBy?: string }>());

/** Reads a number that begins with +63 or with 0. Returns it with +63. */
const readNumber = (text: string) => {
  // Both forms end in the same ten digits, so 09000000001 and +639000000001 give the same result.
  if (!/^(0|\+63)9\d{9}$/.test(text)) {
    throw new Refusal(['Hindi tama ang mobile number.', "This isn't a mobile number."]);
  }
  return `+63${text.slice(-10)}`;
};

/**
 * The schema lets an empty first name through, so it is refused here. The last name is optional
 * for `add_to_suki_book`, and a missing one becomes ''.
 */
const readNames = ({ first_name, last_name }: { first_name: string; last_name?: string | null }): Names => {
  if (!first_name.trim()) throw new Refusal(['Ilagay ang pangalan.', 'The name is missing.']);
  return { first_name: first_name.trim(), last_name: last_name?.trim() ?? '' };
};

/**
 * `number` must come from `readNumber`. A number that begins with 0 would match nobody who is
 * stored with +63.
 */
const findByNumber = ({ world, store }: Call, number: string) =>
  customersOf(world, store).find(({ phone_number }) => phone_number === number);

/** Adds a customer to the credit book. If the store knows the number already, the customer gets the new name. */
const takeUp = (call: Call, phone_number: string, { first_name, last_name }: Names): SukiRecord => {
  const { world, store } = call;
  const updated_at = utcTime(world.now());
  const known = findByNumber(call, phone_number);
  if (known) {
    // The set keeps the services that the customer already has and lists SUKI_BOOK once, even if
    // it was there before.
    const active_services = [...new Set([...known.active_services.split(','), SUKI_SERVICES.SUKI_BOOK])].join();
    // Changes the record in the list itself, so `id`, `suki_id` and `created_at` stay. The new
    // `updated_at` makes `list_sukis` return the customer to an app that asks for recent changes.
    return Object.assign(known, { first_name, last_name, updated_at, active_services });
  }
  const added = {
    id: world.newId(),
    suki_id: world.newId('S'),
    phone_number,
    first_name,
    last_name,
    created_at: updated_at,
    updated_at,
    active_services: SUKI_SERVICES.SUKI_BOOK,
  };
  customersOf(world, store).unshift(added);
  return added;
};

/**
 * `sendCode` and `checkCode` must get the same purpose for a number, so both take it from here.
 * The username makes it differ between stores.
 */
const purposeOf = ({ store }: Call) => customerPurpose + store.username;

export default {
  schema,
  graphql: {
    /** The customers that were added or changed at `last_updated_at` or later. */
    list_sukis: ({ last_updated_at: mark }: { last_updated_at: string }, { world, store }: Call) => ({
      cursor: '',
      collection: customersOf(world, store)
        .filter(({ created_at, updated_at }) => created_at >= mark || updated_at >= mark)
        .sort((one, other) => other.created_at.localeCompare(one.created_at)),
    }),

    /**
     * Adds a customer to the credit book. A customer whom the store knows from another service is added at once. Any
     * other customer first gets a code, and the answer has an empty id.
     */
    register_suki: (
      { phone_number, creation_type, ...given }: Names & { phone_number: string; creation_type?: string | null },
      call: Call,
    ) => {
      if (creation_type && creation_type !== CustomerCreationTypes.SUKI_BOOK) {
        throw new Refusal('Unknown creation type');
      }
      const number = readNumber(phone_number);
      const names = readNames(given);
      const known = findByNumber(call, number);
      // Only a customer who is already in the credit book is refused. One known from another
      // service goes on to `takeUp` below.
      if (known?.active_services.includes(SUKI_SERVICES.SUKI_BOOK)) {
        throw new Refusal(['May suki ka na sa number na ito.', 'Mobile number already in use']);
      }
      if (known) return takeUp(call, number, names);
      sendCode(call.world, number, purposeOf(call));
      // Registering a number again replaces the earlier names and drops `provedBy`, so an old code
      // no longer gets the early answer in `verify_suki_registration`. If `sendCode` throws, no
      // names are kept.
      registrationsOf(call.world, call.store).set(number, names);
      return { id: '', phone_number: number, ...names, suki_id: '', active_services: '' };
    },

    verify_suki_registration: ({ phone_number, otp }: { phone_number: string; otp: string }, call: Call) => {
      const number = readNumber(phone_number);
      const registration = registrationsOf(call.world, call.store).get(number);
      const known = findByNumber(call, number);
      // If the first answer was lost, the app sends the same code again. Accept it, although it was used already.
      if (known && registration?.provedBy === otp) return known;
      try {
        checkCode(call.world, number, purposeOf(call), otp);
      } catch (error) {
        // Only this refusal means that the owner can try again with the same text message. Any
        // other error gets the answer that asks for a new code.
        const isWrong = error instanceof Refusal && error.details.code === 'MS-OTP-004';
        throw isWrong
          ? new Refusal(['Mali ang code. Tingnan ulit ang text.', 'Wrong code. Check the text message again.'])
          : new Refusal([
              'Hindi na gagana ang code. Bumalik at i-save ulit para sa bago.',
              'This code no longer works. Go back and save again for a new one.',
            ]);
      }
      // Reached only after `checkCode` has accepted the code, so what is missing here is the
      // names.
      if (!registration) throw new Refusal('Nobody has registered this number');
      // Remembers the code so that the same request, sent again, returns the customer above and
      // doesn't reach `checkCode` a second time. The registration therefore has to stay in the
      // map.
      registration.provedBy = otp;
      // `takeUp` picks only the two names from the registration, so `provedBy` doesn't get into
      // the customer's record.
      return takeUp(call, number, registration);
    },

    add_to_suki_book: (
      { mobile_number, ...given }: { mobile_number: string; first_name: string; last_name?: string | null },
      call: Call,
    ) => {
      // A number that is already in the credit book is not refused here, as it is in
      // `register_suki`. The customer just gets the new name.
      const customer = takeUp(call, readNumber(mobile_number), readNames(given));
      // Answers with a copy that has the number under both field names. The stored record doesn't
      // get a `mobile_number`.
      return { ...customer, mobile_number: customer.phone_number };
    },

    send_reminder: ({ id, amount }: { id: string; amount: string }, { world, store }: Call) => {
      const customer = customersOf(world, store).find((one) => one.id === id);
      if (!customer?.phone_number) throw new Refusal(['Hindi mo suki ito.', "This isn't a customer of yours."]);
      // Written as a negation so that text such as 'abc' is refused too: it becomes NaN, and `NaN
      // <= 0` would be false.
      if (!(Number(amount) > 0)) throw new Refusal(['Wala siyang utang.', 'Nothing is owed.']);
      const now = utcTime(world.now());
      // The message shows the amount as `inPesos` writes it, while the answer's `amount` is the
      // text from the request. The reminder exists only in this answer, and the customer's record
      // doesn't change.
      const message = `Hi ${customer.first_name}! ${store.name}: ${inPesos(Number(amount))}`;
      return {
        id: world.newId('reminder-'),
        amount,
        message,
        status: 'SENT',
        mobile_number: customer.phone_number,
        created_at: now,
        updated_at: now,
      };
    },
  },
} satisfies Service;

import { readListText } from '../../jsonText';
import { type Call, envelope, Refusal, type RestCall, type Service } from '../../service';
import { inLanguage } from '../../settings';
import { checkCode, sendCode } from '../../world/account/codes';
import { checkMpin } from '../../world/account/mpin';
import { isRightAnswer, securityQuestions } from '../../world/account/securityQuestions';
import type { Store } from '../../world/store';
import { localNumber, noAccount, perWorld, type World } from '../../world/world';

const schema = `
  type NumberCheck { is_existing: Boolean is_editable: Boolean has_mpin: Boolean has_security_questions: Boolean }
  extend type Mutation {
    generate_otp_edit_mobile_number(
      mobile_number: String, is_old_number: Boolean, check_mpin: Boolean, check_security_questions: Boolean
    ): NumberCheck
  }
`;

const hasAccount = ['May account na ang number na ito.', 'This number has an account already.'] as const;

const answerTexts = {
  wrong: ['Mali ang sagot.', 'That answer is wrong.'],
  usedUp: ['Naubos na ang mga subok. Tumawag sa hotline.', 'No tries left. Call our hotline.'],
} as const;

const tries = 3;
const proofLasts = 10 * 60_000;

interface Proofs {
  wrongAnswers: number;
  /**
   * `mpin` is the last time when the owner gave the right MPIN. `answers` is the last time when the owner gave the
   * right answers to the security questions.
   */
  mpin?: number;
  answers?: number;
}
const proofsOf = perWorld(() => new Map<string, Proofs>());

const proofs = (world: World, store: Store): Proofs => {
  const known = proofsOf(world).get(store.username) ?? { wrongAnswers: 0 };
  proofsOf(world).set(store.username, known);
  return known;
};

const hasAnswers = (store: Store) => Object.keys(store.securityAnswers).length > 0;

/**
 * True if the owner may change the phone number. For this, the owner has to pass each check that the account has: the
 * MPIN, the security questions, or both.
 */
const isProved = (world: World, store: Store) => {
  const { mpin, answers } = proofs(world, store);
  const isFresh = (moment?: number) => moment !== undefined && world.now() - moment < proofLasts;
  const needed = [...(store.mpin ? [mpin] : []), ...(hasAnswers(store) ? [answers] : [])];
  return needed.length > 0 && needed.every(isFresh);
};

const accountOf = ({ world }: RestCall, mobile: unknown) => {
  const store = world.storeByMobile(mobile);
  if (!store) throw new Refusal(noAccount);
  return store;
};

const readAnswers = (text: unknown) =>
  readListText(text).map(({ question_id, answer }) => ({
    question_id: String(question_id),
    answer: String(answer ?? ''),
  }));

const verifyAnswers = (call: RestCall) => {
  const store = accountOf(call, call.body.mobile);
  const known = proofs(call.world, store);
  const list = readAnswers(call.body.answers).map(({ question_id, answer }) => ({
    question_id,
    is_valid: isRightAnswer(store, question_id, answer),
  }));
  const isBlocked = known.wrongAnswers >= tries;
  const asked = new Set(list.map(({ question_id }) => question_id));
  const enough = Math.min(2, Object.keys(store.securityAnswers).length);
  const isRight = !isBlocked && enough > 0 && asked.size >= enough && list.every(({ is_valid }) => is_valid);
  if (isRight) Object.assign(known, { answers: call.world.now(), wrongAnswers: 0 });
  else known.wrongAnswers++;
  const is_mobile_blocked = known.wrongAnswers >= tries;
  const message = inLanguage(call.world, is_mobile_blocked ? answerTexts.usedUp : answerTexts.wrong);
  return envelope({
    message: isRight ? 'OK' : message,
    data: { is_device_blocked: false, is_mobile_blocked, list },
  });
};

const verifyMpin = (call: RestCall) => {
  const store = accountOf(call, call.body.mobile);
  try {
    checkMpin(call.world, store, call.body.mpin);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { blocked, blockedTime, blockedUntil } = call.world.device;
    const block = { is_device_blocked: blocked, blocked_time: blockedTime, blocked_until: blockedUntil };
    return { is_verified: false, msg: inLanguage(call.world, error.words), ...block };
  }
  proofs(call.world, store).mpin = call.world.now();
  return { is_verified: true, is_device_blocked: false, msg: '', blocked_time: 0, blocked_until: '' };
};

const changeNumber = (call: RestCall) => {
  const { contact_no, old_mobile_number, type, code } = call.body;
  const store = accountOf(call, old_mobile_number);
  if (!isProved(call.world, store))
    throw new Refusal(
      ['Patunayan muna na sa iyo ang account na ito.', 'Please prove first that this account is yours.'],
      { status: 403 },
    );
  if (call.world.storeByMobile(contact_no)) throw new Refusal(hasAccount);
  checkCode(call.world, contact_no, String(type), code);
  store.mobile = localNumber(contact_no);
  proofsOf(call.world).delete(store.username);
  return {};
};

export default {
  schema,
  graphql: {
    generate_otp_edit_mobile_number: (
      { mobile_number, is_old_number }: { mobile_number?: string; is_old_number?: boolean },
      { world }: Call,
    ) => {
      const store = world.storeByMobile(mobile_number);
      return {
        is_existing: Boolean(store),
        is_editable: Boolean(is_old_number && store && (store.mpin || hasAnswers(store))),
        has_mpin: Boolean(store?.mpin),
        has_security_questions: Boolean(store && hasAnswers(store)),
      };
    },
  },
  rest: {
    SIGNUP_TESTING_ZT: {
      'GET store/security-questions': ({ world, query }) => {
        const store = query.mobile ? world.storeByMobile(query.mobile) : undefined;
        const list = query.only_answered
          ? securityQuestions(world).filter(({ id }) => store?.securityAnswers[id])
          : securityQuestions(world);
        const remaining_attempt = store ? Math.max(0, tries - proofs(world, store).wrongAnswers) : tries;
        return { questions: { list, remaining_attempt }, remaining_attempt };
      },
      'POST store-app-faq/verify-security-answer': verifyAnswers,
      'POST store/save-security-answers': ({ world, store, body }) => {
        const given = readAnswers(body.answers).filter(({ answer }) => answer.trim());
        const lacks = securityQuestions(world).find(
          ({ id, is_required }) => is_required && !given.some(({ question_id }) => question_id === id),
        );
        if (lacks)
          return envelope({
            success: false,
            message: `${inLanguage(world, ['Sagutin ito', 'Answer this'])}: ${lacks.question}`,
          });
        store.securityAnswers = Object.fromEntries(given.map(({ question_id, answer }) => [question_id, answer]));
        return {};
      },
      'POST auth/verify-mpin-by-phone-number': verifyMpin,
      'POST otp/send-otp-to-contact-num': ({ world, body }) => {
        if (world.storeByMobile(body.contact_no)) throw new Refusal(hasAccount);
        sendCode(world, body.contact_no, String(body.type));
        return {};
      },
      'POST otp/verify-otp-by-contact-num': changeNumber,
    },
  },
} satisfies Service;

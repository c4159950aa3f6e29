import { mpinMessageParts } from '@/contract/mpinMessages';
import { Refusal } from '../../service';
import { inLanguage } from '../../settings';
import { mpinTries, type Store } from '../store';
import { hour, localTime } from '../time';
import type { World } from '../world';

const blockHours = 4;

const parts = (world: World) => (key: keyof typeof mpinMessageParts) => inLanguage(world, mpinMessageParts[key]);

/** Checks a typed MPIN. After the last wrong try, the MPIN is blocked for some hours. */
export const checkMpin = (
  world: World,
  store: Store | undefined,
  mpin: unknown,
  firstPart: 'MAY' | 'ERROR_MAY' = 'MAY',
) => {
  const text = parts(world);
  if (!store?.mpin)
    throw new Refusal(['Wala pang password ang account na ito.', 'No password has been set for this account.'], {
      code: 'NO_MPIN',
    });
  if (world.now() >= store.mpinBlockedUntil) {
    if (store.mpin === String(mpin)) {
      store.mpinTriesLeft = mpinTries;
      return;
    }
    if (store.mpinTriesLeft <= 0) store.mpinTriesLeft = mpinTries;
    store.mpinTriesLeft--;
    if (store.mpinTriesLeft > 0) {
      throw new Refusal(`${text(firstPart)} ${store.mpinTriesLeft} ${text('BESES_PA_PARA_SUBUKANG_MULI')}`);
    }
    store.mpinBlockedUntil = world.now() + blockHours * hour;
  }
  const until = localTime(store.mpinBlockedUntil);
  throw new Refusal(
    `${text('MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_1')} ${until} ${text('MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2')}`,
  );
};

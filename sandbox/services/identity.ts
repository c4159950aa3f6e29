import { pagePaths } from '@/contract/pages';
import { restPaths } from '@/contract/restPaths';
import { Refusal, type Service } from '../service';
import { localNumber } from '../world/world';

/** Opens the check of who an owner is: its pages know the owner by a cookie. */
export default {
  rest: {
    KYC_API_BASE_URL: {
      [`POST ${restPaths.KYC.GET_ACCESS_KYC}`]: ({ world, store, body }) => {
        if (localNumber(body.phone_number) !== store.mobile)
          throw new Refusal(['Hindi ito ang number mo.', 'This is not your number.']);
        const cookie = `identity=${world.newId()}; Path=${pagePaths.KYC_BASE_V2}; HttpOnly`;
        return Response.json({ ok: true, success: true }, { headers: { 'set-cookie': cookie } });
      },
    },
  },
} satisfies Service;

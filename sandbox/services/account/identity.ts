import { pagePaths } from '@/contract/paths/pages';
import { restPaths } from '@/contract/paths/restPaths';
import type { RestCall, Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { refuseOtherNumber } from '../../world/account/proofs';
import { storeOfSession } from '../../world/account/tokens';
import { handIn } from '../../world/account/upgrades';
import { page } from '../pages';

const { GET_ACCESS_KYC, VERIFICATION, SUBMIT_ID } = restPaths.KYC;
const title: Words = ['Ipakita kung sino ka', 'Show us who you are'];

/** A page on which the owner sends a photo of an ID card. The page's URL holds the owner's access token. */
const idForm =
  (path: string) =>
  ({ world, query, body }: RestCall) => {
    const store = storeOfSession(world, new Headers({ authorization: `Bearer ${query.token}` }));
    if (!store) return page(world, title, ['Mag-log in muna sa app.', 'Log in to the app first.']);
    if (body.id instanceof File && body.id.size) {
      handIn(world, store, 'kyc');
      return page(world, title, [
        'Salamat! Titingnan namin ito sa loob ng isang araw.',
        'Thank you! We will look at it within a day.',
      ]);
    }
    const action = `/world/${world.id}${path}?token=${encodeURIComponent(query.token ?? '')}`;
    return page(
      world,
      title,
      ['Kunan ng litrato ang ID mo. Dapat mabasa ang pangalan.', 'Take a photo of your ID, with the name in sight.'],
      `<form method="post" enctype="multipart/form-data" action="${action}">
        <label>ID<input name="id" type="file" accept="image/*" required></label>
        <button>${inLanguage(world, ['Ipadala', 'Send'])}</button>
      </form>`,
    );
  };

export default {
  rest: {
    KYC_API_BASE_URL: {
      [`POST ${GET_ACCESS_KYC}`]: ({ world, store, body }) => {
        refuseOtherNumber(store, body.phone_number);
        const cookie = `identity=${world.newId()}; Path=${pagePaths.KYC_BASE_V2}; HttpOnly`;
        return Response.json({ ok: true, success: true }, { headers: { 'set-cookie': cookie } });
      },
    },
  },
  pages: Object.fromEntries(
    [VERIFICATION, SUBMIT_ID].map((name) => pagePaths.KYC_BASE_V2 + name).map((path) => [path, idForm(path)]),
  ),
} satisfies Service;

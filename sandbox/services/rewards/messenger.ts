import { Refusal, type RestCall, type Service } from '../../service';
import type { Store } from '../../world/store';
import { perStore } from '../../world/world';

interface Link {
  first_name: string;
  fbid: string;
  /** The URL of a chat with the person who takes care of this store. */
  chat_link: string;
}

const linkOf = perStore((): Partial<Link> => ({}));

/** In a chat with the app's maker, the owner gets a link with this id. The id says to which store the chat belongs. */
const referralOf = ({ accountId }: Store) => `chat-${accountId}`;

const account = ({ world, store }: RestCall) => linkOf(world, store);

const link = ({ world, store, body }: RestCall) => {
  const known = linkOf(world, store);
  if (known.fbid) return known;
  if (body.referral_id !== referralOf(store)) {
    throw new Refusal(['Hindi sa tindahang ito ang link.', 'This link belongs to another store.']);
  }
  return Object.assign(known, {
    first_name: store.ownerName.split(' ')[0],
    fbid: `fb-${store.accountId}`,
    chat_link: `https://m.me/storeline?ref=${store.accountId}`,
  });
};

export default {
  rest: { FBM_API_BASE_URL: { 'GET account/': account, 'GET account/referral': account, 'POST account/': link } },
} satisfies Service;

/*
 * Turns a title, a text, a picture and a target into a short address, and serves the page behind
 * it. `createLink` checks the posted fields, keeps them under a new code and answers with the
 * base, `/l/` and that code. `showLink` takes the code from the path and looks it up in the same
 * map.
 */
import { restPaths } from '@/contract/paths/restPaths';
import type { ShortLink } from '@/contract/records/shortLink';
import { Refusal, type RestCall, type Service } from '../../service';
import { inLanguage } from '../../settings';
import { perWorld } from '../../world/world';
import { escaped, page } from '../pages';

const path = '/l/';

type KnownLink = Required<Pick<ShortLink, 'title' | 'text' | 'picture' | '$desktop_url'>>;

/**
 * Kept per world and not per store, because `showLink` has only the code to go by.
 */
const linksOf = perWorld(() => new Map<string, KnownLink>());

/**
 * The scheme is tested too, because `URL.canParse` also accepts addresses such as `mailto:` ones.
 */
const isPage = (address: string) => /^https?:/.test(address) && URL.canParse(address);

const createLink = ({ world, store, base, body }: RestCall) => {
  const field = (name: keyof KnownLink) => String(body[name] ?? '').trim();
  const link = {
    title: field('title'),
    text: field('text'),
    picture: field('picture'),
    $desktop_url: field('$desktop_url'),
  };
  // A missing field has become '' by now. The text and the picture may be empty, but a picture
  // that is given must be a web address.
  if (!link.title || !isPage(link.$desktop_url) || (link.picture && !isPage(link.picture))) {
    throw new Refusal(['Hindi magawa ang link.', 'This link can’t be made.']);
  }
  const code = world.newId(`${store.storeId}-`);
  linksOf(world).set(code, link);
  return { url: `${base}${path}${code}` };
};

/** The page behind a shared link. Its button opens the app. */
const showLink = ({ world, base, path: { code = '' } }: RestCall) => {
  const link = linksOf(world).get(code);
  if (!link)
    return page(world, ['Wala na ang link na ito', 'This link is gone'], ['Humingi ng bago.', 'Ask for a new one.']);
  const picture = `<img src="${escaped(link.picture)}" alt="" style="max-width: 100%">`;
  const open = inLanguage(world, ['Buksan ang app', 'Open the app']);
  const target = escaped(link.$desktop_url);
  return page(
    world,
    escaped(link.title),
    ...(link.picture ? [picture] : []),
    escaped(link.text),
    `<form action="${base}/"><input type="hidden" name="link" value="${target}"><button>${open}</button></form>`,
  );
};

/** Short links to the app or to a page, for owners to share. */
export default {
  rest: { SHORT_LINKS_BASE_URL: { [`POST ${restPaths.SHORT_LINKS.POST_LINK}`]: createLink } },
  pages: { [`${path}:code`]: showLink },
} satisfies Service;

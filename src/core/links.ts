import { FBM_PACKAGE_NAME, messengerShortLink } from '@/contract/messengers';
import {
  getModifiedDeeplinkPath,
  isLinkCommand,
  type LinkParameter,
  linkParameters,
} from '@/contract/names/linkCommands';
import { ownWebHosts } from '@/contract/settings';
import { openLinkOrStorePage } from '@/platform/links/openLink';
import { navigate } from './navigation';
import { envConfig } from './settings/envConfig';
import { inAppLinkHolder } from './state/inAppLinkSlice';
import { dispatch } from './state/store';
import { parseAddress } from './values/addresses';
import { isEmpty } from './values/isEmpty';

/** A link into the app. Its fields are the parameters in the link's URL. */
export interface Link extends Partial<Record<LinkParameter, string>> {
  /** True if the link was in a message or a banner, or came from the host app. Other links come from outside. */
  isInApp?: boolean;
}

type Fields = Readonly<Record<string, unknown>>;

/** The link's parameter with this name. If the link doesn't have it, the value comes from `fields`. */
export const getDeepLinkParam = (url: URL | undefined, fields: Fields | undefined, name: string) => {
  const value = url?.searchParams.get(name) || (fields?.[name] ?? '');
  return value === '' ? undefined : String(value);
};

/** Returns the command in a link into the app. It is in `screen`, or else in the path. */
export const resolveInAppLinkRoute = ({ path = '', screen = '' }: { path?: string; screen?: string | null }) =>
  [screen ?? '', path].map(getModifiedDeeplinkPath).find(isLinkCommand);

export const isOwnLink = (link: string) =>
  [envConfig.DEEPLINK_DOMAIN, ...ownWebHosts].some((host) => link.includes(host));

/** Stores the link's command. The signed-in app runs it as soon as it can. */
const followOwnLink = (link: string, fields: Fields) => {
  const url = parseAddress(link);
  const title = url && resolveInAppLinkRoute({ path: url.pathname, screen: url.searchParams.get('screen') });
  if (!title) return;
  const parameters: Partial<Record<LinkParameter, string>> = {};
  for (const name of linkParameters) parameters[name] = getDeepLinkParam(url, fields, name);
  dispatch(inAppLinkHolder({ redirectionRule: { ...parameters, from: 'app_link', title } }));
};

interface RedirectTarget {
  redirect_to?: string | null;
  header_text?: string;
  /** Any other field. If the link's URL lacks a parameter, the field with the same name is used. */
  [field: string]: unknown;
}

/**
 * Opens the link of a banner, a message or a voucher: a screen of the app, a chat, or a web page. `fields` are
 * used only for a screen of the app.
 */
export const redirect = ({ redirect_to: link, header_text = '', ...fields }: RedirectTarget) => {
  if (!link || isEmpty(link)) return;
  if (isOwnLink(link)) followOwnLink(link, fields);
  else if (link.includes(messengerShortLink)) {
    openLinkOrStorePage(link, { scheme: envConfig.MESSENGER_SCHEME, packageName: FBM_PACKAGE_NAME });
  } else navigate('OpenHyperLinkInApp', { urlToNavigate: link, showHeader: true, headerText: header_text });
};

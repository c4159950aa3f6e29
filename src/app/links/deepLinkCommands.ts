import { links as account } from '@/account/links';
import { links as cart } from '@/cart/links';
import { links as catalog } from '@/catalog/links';
import { type LinkCommandKey, type LinkCommandName, linkCommands } from '@/contract/names/linkCommands';
import type { Link } from '@/core/links';
import { links as credit } from '@/credit/links';
import { links as eservices } from '@/eservices/links';
import { links as home } from '@/home/links';
import { links as messages } from '@/messages/links';
import { links as orders } from '@/orders/links';
import { links as rewards } from '@/rewards/links';
import { links as scanner } from '@/scanner/links';
import { links as storetools } from '@/storetools/links';
import { links as suppliers } from '@/suppliers/links';
import { links as vouchers } from '@/vouchers/links';
import { links as wallet } from '@/wallet/links';

type Command = (link: Link) => unknown;

const commands: Readonly<Record<LinkCommandName, Command>> = {
  ...account,
  ...cart,
  ...catalog,
  ...credit,
  ...eservices,
  ...home,
  ...messages,
  ...orders,
  ...rewards,
  ...scanner,
  ...storetools,
  ...suppliers,
  ...vouchers,
  ...wallet,
};

/** The function for each command key. The key is the path of a link, or the `screen` parameter of a link in the app. */
export const deepLinkCommands = Object.fromEntries(
  Object.entries(linkCommands).map(([key, name]) => [key, commands[name]]),
) as Readonly<Record<LinkCommandKey, Command>>;

import type { APIRequestContext } from '@playwright/test';
import type { LoggedRequest } from '../../sandbox/requestLog';
import type { Trouble } from '../../sandbox/trouble';
import type { bigProfile } from '../../sandbox/world/account/bigProfile';
import type { productBlockOf } from '../../sandbox/world/catalog/productBlock';
import type { Product } from '../../sandbox/world/catalog/products';
import type { InboxMessage } from '../../sandbox/world/inbox';
import type { MissionPlan } from '../../sandbox/world/missions/plans';
import type { CartLine } from '../../sandbox/world/orders/carts';
import type { Order, Parcel } from '../../sandbox/world/orders/newOrder';
import type { Store } from '../../sandbox/world/store';
import type { TopUp } from '../../sandbox/world/wallet/topUps';
import type { World } from '../../sandbox/world/world';
import type { LoadProvider } from '../../src/contract/records/eServiceProvider';
import type { MarketingToolRecord } from '../../src/contract/records/marketingTool';
import type { PromotionRecord } from '../../src/contract/records/voucher';

type Start = Partial<
  Pick<World, 'settings' | 'flags' | 'minimumBuild' | 'releasedVersion' | 'device' | 'wheels' | 'untidy'>
>;

/** The records that a test can change with `update`. */
interface Records {
  products: Product;
  promotions: PromotionRecord;
  tools: MarketingToolRecord;
  missions: MissionPlan;
  blocks: ReturnType<typeof productBlockOf>;
  parcels: Parcel;
  topUps: TopUp;
  providers: LoadProvider;
  stores: Store;
}

interface Session {
  access_token: string;
  refresh_token: string;
  profile: ReturnType<typeof bigProfile>;
}

/**
 * Changes and reads the sandbox for one test. Each test has its own stores, orders and prices, which are called its
 * world.
 */
export class Sandbox {
  constructor(private readonly request: APIRequestContext) {}

  private async send<T>(method: 'get' | 'post' | 'patch' | 'delete', path: string, data?: unknown): Promise<T> {
    const response = await this.request[method](`/sandbox/${path}`, { data });
    if (!response.ok()) throw new Error(`${method} ${path}: ${response.status()} ${await response.text()}`);
    return response.json();
  }

  /**
   * Starts a new world. Without a name, the new world keeps the name of the old one. If `start` has settings, the app
   * uses them when the page opens next.
   */
  reset = (start: Start & { name?: string } = {}) =>
    this.send('post', 'reset', { freshCodes: true, wheels: false, ...start });
  change = (start: Start) => this.send('patch', 'world', start);

  store = (username = 'rosa.sarisari') => this.send<Store>('get', `stores/${username}`);
  /** The orders of a store, the newest first. */
  orders = (username = 'rosa.sarisari') => this.send<Order[]>('get', `stores/${username}/orders`);
  /** The services' copy of a store's cart. */
  cart = (username = 'rosa.sarisari') => this.send<CartLine[]>('get', `stores/${username}/cart`);
  /** The top-ups that a store has asked for, the newest first. */
  topUps = (username = 'rosa.sarisari') => this.send<TopUp[]>('get', `stores/${username}/topUps`);
  sendMessage = (username: string, message: Pick<InboxMessage, 'subject' | 'text'> & Partial<InboxMessage>) =>
    this.send<InboxMessage>('post', `stores/${username}/messages`, message);

  /** Changes a record of the world: `update('products', '1100000', { stock: 0 })`. */
  update = <K extends keyof Records>(kind: K, id: string, fields: Partial<Records[K]>) =>
    this.send<Records[K]>('patch', `${kind}/${id}`, fields);
  /** Changes a fee or a price of a service from now on: `changePrice('credit-3', { credit_interest: 8 })`. */
  changePrice = (name: string, fields: object) => this.send('patch', `prices/${name}`, fields);
  changeStore = (username: string, fields: Partial<Store>) => this.update('stores', username, fields);

  /** The tokens and the profile that the owner would get from a sign-in. */
  openSession = (username: string) => this.send<Session>('post', `stores/${username}/session`);

  /**
   * The requests of one operation. `operation` is the name of a GraphQL operation or of a root field, or a REST path.
   */
  requests = async (operation: string) =>
    (await this.send<{ requests: LoggedRequest[] }>('get', `requests?operation=${encodeURIComponent(operation)}`))
      .requests;

  lastCode = async (mobile: string) => {
    const codes = await this.send<{ code: string }[]>('get', `codes?mobile=${mobile}`);
    return codes.at(-1)?.code ?? '';
  };

  trouble = (operation: string, kind: Trouble['kind'], more: Pick<Trouble, 'times' | 'wait'> = {}) =>
    this.send('post', 'trouble', { operation, kind, ...more });
  endTrouble = () => this.send('delete', 'trouble');

  /** Moves the clock of the services. `page.clock` moves the clock of the page. */
  forward = (milliseconds: number) => this.send('post', 'clock', { forward: milliseconds });
}

import { ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import { ORDER_STATUSES, type OrderStatusKey } from '@/contract/orders';
import type { ActivityCategoryRecord, ActivityRecord } from '@/contract/records/activity';
import { inLanguage, type Words } from '../../settings';
import type { World } from '../world';

const { PENDING, IN_ZENTARO_FMCG_SYSTEM, APPROVED, DELIVERED, CANCELLED, CANCEL_CONFIRMED, REJECTED } = ORDER_STATUSES;

/**
 * The filters for orders. "placed" must stay the second filter, because the app opens it when an owner wants to cancel
 * an order.
 */
const orderStages: readonly { name: string; label: Words; holds: (status: OrderStatusKey) => boolean }[] = (() => {
  const placed: readonly OrderStatusKey[] = [PENDING, IN_ZENTARO_FMCG_SYSTEM, APPROVED];
  const cancelled: readonly OrderStatusKey[] = [CANCELLED, CANCEL_CONFIRMED, REJECTED];
  const isOnItsWay = (status: OrderStatusKey) =>
    status !== DELIVERED && !placed.includes(status) && !cancelled.includes(status);
  return [
    { name: '', label: ['Lahat ng order', 'All orders'], holds: () => true },
    { name: 'placed', label: ['Puwede pang kanselahin', 'Can still be cancelled'], holds: (is) => placed.includes(is) },
    { name: 'on_its_way', label: ['Inihahanda o papunta na', 'Being packed or on its way'], holds: isOnItsWay },
    { name: 'delivered', label: ['Na-deliver na', 'Delivered'], holds: (status) => status === DELIVERED },
    { name: 'cancelled', label: ['Kinansela', 'Cancelled'], holds: (status) => cancelled.includes(status) },
  ];
})();

const bySubcategory = 'subcategory';
const byStage = 'stage';

const icon = (name: string) => JSON.stringify({ prefix: 'far', icon: name });

/**
 * The categories of the history, sorted as the app lists them. The dashboard has shortcuts to the first few entries
 * that have a subcategory.
 */
const categories: readonly { category: string; subcategory?: string; label: Words; icon?: string }[] = [
  { category: kinds.myOrders, label: ['Mga order ko', 'My orders'] },
  { category: kinds.myDUridu, label: ['Mga serbisyo', 'Services'] },
  { category: kinds.supplierPayments, label: ['Bayad sa suppliers', 'Supplier payments'] },
  { category: kinds.myTokara, label: ['Wallet', 'Wallet'] },
  { category: kinds.myLedra, label: ['Ledra', 'Ledra'] },
  { category: kinds.myOrders, subcategory: 'ORDERS', label: ['Mga order ko', 'My orders'], icon: 'bag-shopping' },
  { category: kinds.myDUridu, subcategory: 'TELCO', label: ['Load', 'Load'], icon: 'mobile-screen' },
  { category: kinds.myDUridu, subcategory: 'BILLS', label: ['Bills', 'Bills'], icon: 'receipt' },
  { category: kinds.supplierPayments, subcategory: 'SUPPLIERS', label: ['Suppliers', 'Suppliers'], icon: 'truck' },
  { category: kinds.myTokara, subcategory: 'COINS', label: ['Wallet', 'Wallet'], icon: 'wallet' },
  { category: kinds.myLedra, subcategory: 'CREDIT', label: ['Ledra', 'Ledra'], icon: 'credit-card' },
];

export const categoriesIn = (world: World): ActivityCategoryRecord[] =>
  categories.map(({ label, icon: name, ...category }, index) => {
    // All services have the same category, so the app finds the entries of one service by its subcategory.
    const isService = category.category === kinds.myDUridu && category.subcategory;
    return {
      ...category,
      label: inLanguage(world, label),
      rank: index + 1,
      icon: name ? icon(name) : '',
      filter_default_text: isService ? category.subcategory : '',
      filter_type: isService ? bySubcategory : undefined,
      filters:
        category.category === kinds.myOrders
          ? orderStages.map((stage) => ({
              label: inLanguage(world, stage.label),
              search_str: stage.name,
              filter_type: byStage,
            }))
          : [],
    };
  });

/** True if this activity passes the filter. */
export const isAsked = (activity: ActivityRecord, searched?: string, filterType?: string) => {
  if (!searched) return true;
  if (filterType !== byStage) return activity.subcategory === searched;
  const stage = orderStages.find(({ name }) => name === searched);
  return Boolean(stage?.holds(activity.app_status as OrderStatusKey));
};

import { uniqueId } from '@/platform/device/uniqueId';

/**
 * Makes the app's own reference of an order or payment. If a service gets the same reference twice, it does the work
 * only once.
 */
export const generateOrderId = uniqueId;

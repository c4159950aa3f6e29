import { uniqueId } from '@/platform/device/uniqueId';

/**
 * Makes the app's own reference for an order or payment. If a service gets the same reference twice, it acts only once.
 */
export const generateOrderId = uniqueId;

import { uniqueId } from '@/platform/device/uniqueId';

/** The app's own reference of an order or payment. A service that sees one twice does the work once. */
export const generateOrderId = uniqueId;

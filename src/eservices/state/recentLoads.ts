import { telcoStatusCodes } from '@/contract/eServiceCodes';
import type { EServicePayload, EServiceTransactionEntry } from '@/contract/records/eServicePayment';
import { eServiceTypes } from '@/contract/settings';
import { dispatch } from '@/core/state/store';
import { THIRTY_MIN_UTC_TIME } from '@/core/values/dates';
import { isTelcoFailed, isTelcoProcessing, isTelcoSuccessful } from '@/eservices/rules/outcomes';
import {
  deleteEServiceTransactions,
  forgetTransaction,
  orderId,
  updateEServiceTransactions,
} from './eServiceTransactionSlice';

type Log = readonly EServiceTransactionEntry[];

const { STATUS_PROGRESS } = telcoStatusCodes;

export const isFinished = (status: unknown) => isTelcoSuccessful(status) || isTelcoFailed(status);

const write = (transactions: Log) => {
  dispatch(deleteEServiceTransactions({ timestamp: Date.now() }));
  dispatch(updateEServiceTransactions({ transactions }));
};

interface Load {
  payload: EServicePayload;
  /** Ten digits. */
  phone_number: string;
  /** The status from the service. A load that was just sent has none. */
  status?: string;
}

/**
 * Saves a load in the log when the app sends it, and again when the service answers. If no answer comes, the app can
 * look up the result later.
 */
export const logLoad = ({ payload, phone_number, status = STATUS_PROGRESS }: Load) =>
  write([
    {
      serviceName: eServiceTypes.DB_TELCO,
      payload: JSON.stringify(payload),
      phone_number,
      timestamp: Date.now(),
      status,
      is_seen: isFinished(status),
    },
  ]);

/** Removes a refused load from the log. */
export const forgetLoad = (order_id: string) => dispatch(forgetTransaction({ order_id }));

const oldestFirst = (log: Log) => [...log].sort((one, other) => (one.timestamp ?? 0) - (other.timestamp ?? 0));

interface Asked {
  transactions?: Log;
  serviceName: string;
}

/** The recent payments of a service that are still being processed, the oldest first. */
export const getTransactionsByTimestamp = ({
  transactions = [],
  serviceName,
  timestamp,
}: Asked & { timestamp: number }) =>
  oldestFirst(
    transactions.filter(
      (entry) =>
        entry.serviceName === serviceName &&
        isTelcoProcessing(entry.status) &&
        !entry.is_seen &&
        timestamp - entry.timestamp <= THIRTY_MIN_UTC_TIME,
    ),
  );

/** @public */
export const getTransactionsByServiceAndPhone = ({
  transactions = [],
  serviceName,
  phoneNumber,
  status,
}: Asked & { phoneNumber: string; status: string }) =>
  oldestFirst(
    transactions.filter(
      (entry) => entry.serviceName === serviceName && entry.phone_number === phoneNumber && entry.status !== status,
    ),
  );

/** Marks the finished payments of a service as seen by the owner. @public */
export const updateTransactionsSeenStatus = ({ transactions = [], serviceName }: Asked) =>
  dispatch(
    updateEServiceTransactions({
      transactions: transactions.map((entry) =>
        entry.serviceName === serviceName && isFinished(entry.status) ? { ...entry, is_seen: true } : entry,
      ),
    }),
  );

interface OrderStatus {
  transaction_order_id: string;
  transaction_status: string;
}

/** Updates the log with the service's answers about finished payments. */
export const updateMultipleTransactions = ({
  transactions = [],
  responseData = [],
}: {
  transactions?: Log;
  responseData?: readonly OrderStatus[];
}) => {
  const statuses = new Map<unknown, string>(
    responseData.map(({ transaction_order_id, transaction_status }) => [transaction_order_id, transaction_status]),
  );
  write(
    transactions.flatMap((entry) => {
      const status = statuses.get(orderId(entry)) ?? '';
      return isFinished(status) ? [{ ...entry, status }] : [];
    }),
  );
};

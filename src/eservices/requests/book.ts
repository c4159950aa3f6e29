import { useState } from 'react';
import type { BookEntry } from '@/contract/records/biller';
import type { FieldValue } from '@/contract/records/form';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { useZTMutation } from '@/services/requests/useZTMutation';

export const ADD_SUKI_TRANSACTION = `
  mutation addSukiTransaction(
    $key: String! $sukiDetails: TransactionSukiDetails $fields: [BillsPaymentFieldsInput]!
    $service: TransactionBookServiceInput!
  ) {
    response: add_suki_transaction(key: $key, fields: $fields, suki_details: $sukiDetails, service: $service) {
      key reference_id
      service { merchant_id name type }
      fields { field value }
      suki { first_name last_name mobile_number }
    }
  }
`;

export const GET_SUKI_TRANSACTIONS = `
  query getSukiTransactions($billerId: String!, $type: TransactionBookType!) {
    response: get_suki_transactions(biller_id: $billerId, type: $type) {
      collection { key reference_id fields { field value } suki { id } }
    }
  }
`;

interface NewEntry {
  /** Identifies the customer's entry. It is an account or a mobile number. */
  key: string;
  sukiDetails?: { first_name?: string; last_name?: string; mobile_number?: string };
  fields?: readonly FieldValue[];
  service?: BookEntry['service'];
}

interface Callbacks<Answer> {
  onCompleted?: (answer: Answer) => void;
  onError?: (failure: RequestFailure) => void;
}

/** Saves a customer's payment in the customers' book. */
export const useAddSukiTransaction = ({ onCompleted, onError }: Callbacks<BookEntry | undefined> = {}) => {
  const { queryData, loading } = useZTMutation<{ response: BookEntry }>({
    query: ADD_SUKI_TRANSACTION,
    location: 'AddSukiTransaction',
    onCompleted: ({ response }) => onCompleted?.(response),
    onError,
  });
  return {
    runAddSukiTransaction: ({ key, sukiDetails = {}, fields = [], service = {} }: NewEntry) =>
      queryData({ variables: { key, sukiDetails, fields, service } }),
    loadingAddSukiTransaction: loading,
  };
};

/** Loads the earlier payments to one biller. They are entries in the customers' book. */
export const useGetSukiTransactions = ({ onCompleted, onError }: Callbacks<readonly BookEntry[]> = {}) => {
  const [sukiStranctions, setEntries] = useState<readonly BookEntry[]>([]);
  const [getSukiTransactionsCalled, setCalled] = useState(false);
  const { queryData, loading } = useZTLazyQuery<{ response?: { collection?: readonly BookEntry[] | null } | null }>({
    query: GET_SUKI_TRANSACTIONS,
    location: 'GetSukiTransactions',
    onCompleted: ({ response }) => {
      const entries = response?.collection ?? [];
      setEntries(entries);
      onCompleted?.(entries.filter(({ key }) => key));
    },
    onError,
  });
  return {
    sukiStranctions,
    runGetSukiTransactions: ({ billerId = '', type }: { billerId?: string; type: string }) => {
      setCalled(true);
      return queryData({ variables: { billerId, type } });
    },
    loadingGetSukiTransactions: loading,
    getSukiTransactionsCalled,
  };
};

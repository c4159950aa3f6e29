import { TransactionItem } from '@/eservices/sales/components/TransactionItem';
import { Sample } from './Sample';

const sale = {
  provider_name: 'Liwanag Electric and Water Cooperative',
  product_offering: 'Bill',
  total_amount_paid: '1240.00',
  txn_date_time_ph: 'Mon Jan 15 2024 14:30:00',
};

/** Sales in each status. The app's own list of sales opens at `?open=DUriduHistory`. */
export const Sales = () =>
  ['SUCCESSFUL', 'PROGRESS', 'FAILED', 'X', ''].map((app_status, id) => (
    <Sample key={app_status} name={`TransactionItem: ${app_status || 'without status, code and number'}`}>
      <TransactionItem
        transaction={{
          id,
          app_status,
          ...sale,
          ...(app_status && { product_config_code: 'LE-01', account_number: '0012345678' }),
        }}
      />
    </Sample>
  ));

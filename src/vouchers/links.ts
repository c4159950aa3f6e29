import { screenNames } from '@/contract/names/screenNames';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { setAllVouchersTTIs } from './components/setAllVouchersTTIs';

const none = -1;

export const links = {
  navigateToVoucherList: ({ id = none }: Omit<Link, 'id'> & { id?: string | number }) => {
    if (!isEmpty(id) && Number(id) !== none) return navigate('VoucherDetails', { id });
    setAllVouchersTTIs();
    navigate('AllVouchers', { screenName: screenNames.AllVouchersActivity, id });
  },
};

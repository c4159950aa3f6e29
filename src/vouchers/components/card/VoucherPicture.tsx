import type { ProductVoucher } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { isCRPVoucher, isDiscountVoucher, isSKUVoucher, isTalonOneEServCoupon } from '@/goods/rules/deals/kinds';
import { Thumbnail } from '@/ui/components/Thumbnail';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';

const iconOf = (voucher: VoucherRecord) => {
  if (isTalonOneEServCoupon(voucher.flow)) return 'mobile';
  return isCRPVoucher(voucher) ? 'tags' : 'ticket';
};

/** The picture on a voucher's card. It shows the voucher's product, or an icon for the kind of voucher. */
export const VoucherPicture = ({ voucher }: { voucher: ProductVoucher }) => {
  const styles = useStyles();
  const uri = isSKUVoucher(voucher) && (voucher.product?.image || voucher.voucher_image);
  if (uri) return <Thumbnail thumbnailUrl={uri} size={44} customStyles={styles.goods} />;
  return (
    <FAIcon
      icon={iconOf(voucher)}
      size={26}
      color={(isDiscountVoucher(voucher) ? styles.saved : styles.earned).color}
    />
  );
};

const useStyles = createStyles((theme) => ({
  goods: { borderRadius: 8 },
  saved: { color: theme.accentText },
  earned: { color: theme.warningText },
}));

import { Text, View } from 'react-native';
import type { ClubCoupon } from '@/contract/records/club';
import { convertToLocalDate, toShortDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { withWholeSizes } from '@/core/values/textHelpers';
import { miraboClubTestIds as ids } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Thumbnail } from '@/ui/components/Thumbnail';
import { RoundCheckBox } from '@/ui/fields/RoundCheckBox';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface VoucherListItemProps {
  voucher: ClubCoupon;
  /** Runs when the owner chooses this coupon. The list must then deselect the other coupons. */
  updateCheckedList?: (id: string, isChecked: true, pesos: number) => void;
  /** Shows a round check box before the coupon. */
  roundCheck?: boolean;
  redeemedAt?: string;
  testIdPrefix?: string;
  isSelected?: boolean;
}

const dayOf = (date?: string) => toShortDate(convertToLocalDate(date));

/** A customer's coupon, with its last valid day or the day when it was redeemed. */
export const VoucherListItem = ({
  voucher: { id, suki_title, thumbnail, end_at, rebate_amount },
  updateCheckedList,
  roundCheck = true,
  redeemedAt = '',
  testIdPrefix = '',
  isSelected = false,
}: VoucherListItemProps) => {
  const styles = useStyles();
  const day = dayOf(redeemedAt || end_at);
  const choose = () => updateCheckedList?.(id, true, toNumber(rebate_amount));
  return (
    <View style={[styles.card, isSelected && styles.chosen]}>
      {roundCheck && (
        <RoundCheckBox
          id={id}
          canMultipleSelect={false}
          isSelected={isSelected}
          onChecked={choose}
          accessibilityLabel={suki_title}
          testId={ids.COUPON_SELECTION.RADIO_BTN}
        />
      )}
      <TouchableOpacity
        style={styles.body}
        activeOpacity={0.8}
        onPress={choose}
        disabled={!roundCheck}
        focusable={false}
        accessible={false}
        {...getID(testIdPrefix + ids.COUPON_CONTAINER)}
      >
        <Thumbnail thumbnailUrl={thumbnail} size={48} customStyles={styles.picture} />
        <View style={styles.words}>
          <Text style={styles.title}>{withWholeSizes(suki_title)}</Text>
          <Text style={styles.date}>{day && (redeemedAt ? texts.REDEEMED_ON : texts.UNTIL) + day}</Text>
        </View>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardRow(theme),
    gap: 4,
    minHeight: 76,
    padding: 2,
    paddingHorizontal: 5,
    backgroundColor: theme.surface,
  },
  // The chosen coupon has a thicker border, so its padding is smaller. Otherwise, its content would move.
  chosen: {
    padding: 1,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: theme.primaryBase,
    backgroundColor: theme.primaryBG2Color,
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 7 },
  picture: { borderRadius: 8 },
  words: { flex: 1 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  date: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));

import { memo } from 'react';
import { Text, View } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { useClickPromoVoucher } from '@/analytics/events/promotions';
import { setTTIStartTime } from '@/analytics/timing';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { VoucherRecord } from '@/contract/records/voucher';
import { TAB_VOUCHERS_SCREEN } from '@/core/appTexts/rewards';
import { navigate } from '@/core/navigation';
import { isHideVoucherListing } from '@/goods/rules/deals/coupons/productIds';
import { allowTOCVoucher, isVoucherApplied } from '@/goods/rules/deals/kinds';
import { Mission } from '@/rewards/components/Mission';
import type { ProgressBarProps } from '@/rewards/components/ProgressBar';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getSolidIcon } from '@/ui/icons/iconFamilies';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { Voucher } from '@/vouchers/components/card/Voucher';
import { noDeal } from '@/vouchers/rules/lists/choice';
import { type DealEntry, type HeadingEntry, isHeading, isMission } from '@/vouchers/rules/lists/entries';
import { testIds } from '@/vouchers/testIds';
import { EveryDayDealsEmptyView } from './EveryDayDealsEmptyView';

const { TOC_PROMO_CARD_CONTAINER, CHECK_ICON, TOC_PROMO, PROMO_CARD } = testIds.ALL_VOUCHERS_SCREEN;

interface Choosing {
  /** True if the owner can choose one of the deals. */
  selectVoucherFlow?: boolean;
  selectedTOCVoucherId?: string;
  handleTOCVoucherSelection?: (voucher: VoucherRecord) => void;
  /** Closes the sheet that contains the list. */
  closeBottomSheet?: () => void;
  source?: ProgressBarProps['source'];
  screenName?: string;
}

const Heading = ({ heading, isEmpty }: { heading: HeadingEntry; isEmpty: boolean }) => {
  const styles = useStyles();
  const { title, description, showSubHeading } = heading;
  return (
    <View style={styles.heading}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {showSubHeading && <Text style={styles.description}>{description}</Text>}
      {isEmpty && <EveryDayDealsEmptyView perSection subText={TAB_VOUCHERS_SCREEN.EMPTY_MESSAGE_PER_HEADER} />}
    </View>
  );
};

const VoucherRow = ({
  voucher,
  index,
  selectVoucherFlow,
  selectedTOCVoucherId,
  handleTOCVoucherSelection,
  closeBottomSheet,
  source,
  screenName = '',
}: Choosing & { voucher: VoucherRecord; index: number }) => {
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const { runEventClickPromoVoucherItem } = useClickPromoVoucher();
  const { promotion_id = noDeal, rule_type } = voucher;
  const isApplied = isVoucherApplied(voucher);
  const isForOrder = allowTOCVoucher(voucher);
  const isChosen = isApplied && promotion_id === selectedTOCVoucherId;

  const press = (buttonName: string) => {
    runEventClickCarouselItem({
      carousel_item_clicked: promotion_id,
      name_of_carousel: CarouselNames.VOUCHERS,
      carousel_position: index,
      current_screen_name: screenName,
    });
    if (!isApplied) {
      runEventClickPromoVoucherItem({
        parameters: {
          promo_id: promotion_id,
          voucherApplied: false,
          current_screen_name: screenName,
          promo_type: rule_type ?? '',
        },
      });
    }
    click_button({ parameters: { 'Button Name': buttonName, current_screen_name: screenName } });
    if (selectVoucherFlow && isApplied && isForOrder) return handleTOCVoucherSelection?.(voucher);
    setTTIStartTime({ key: storageKeys.TTI_START_VOUCHER_DETAILS_ACTIVITY });
    closeBottomSheet?.();
    navigate('VoucherDetails', { voucher, index });
  };

  const card = (
    <Voucher
      voucher={voucher}
      index={index}
      source={source}
      screenName={screenName}
      onPress={(_, buttonName) => press(buttonName)}
      voucherID={`${isForOrder ? TOC_PROMO : PROMO_CARD}-${index}`}
      customContainerStyle={[styles.card, isChosen && styles.chosenCard]}
    />
  );
  if (!selectVoucherFlow) return <View style={styles.row}>{card}</View>;
  const { color } = isChosen ? styles.chosen : isApplied ? styles.applied : styles.missed;
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      onPress={() => press(ButtonNames.VOUCHER_RADIO_BUTTON)}
      accessibilityRole={isApplied && isForOrder ? 'radio' : undefined}
      aria-checked={isChosen}
      {...getID(isForOrder ? `${TOC_PROMO_CARD_CONTAINER}-${index}` : '')}
    >
      {!isHideVoucherListing(voucher) && (
        <FAIcon
          icon={isChosen ? getSolidIcon(iconNames.CHECK_CIRCLE) : isApplied ? iconNames.CHECK_CIRCLE : iconNames.CIRCLE}
          size={24}
          color={color}
          iconId={isForOrder ? `${CHECK_ICON}-${index}` : ''}
        />
      )}
      {card}
    </TouchableOpacity>
  );
};

interface CardViewProps extends Choosing {
  index: number;
  data: DealEntry;
  /** True if there is nothing below this heading. */
  isEmpty?: boolean;
}

/** A row of a list of deals: a heading, a mission or a voucher. */
export const CardView = memo(({ index, data, isEmpty = false, ...choosing }: CardViewProps) => {
  const styles = useStyles();
  if (isHeading(data)) return <Heading heading={data} isEmpty={isEmpty} />;
  if (!isMission(data)) return <VoucherRow {...choosing} voucher={data} index={index} />;
  return (
    <View style={styles.row}>
      <Mission
        mission={data}
        index={index}
        source={choosing.source}
        screenName={choosing.screenName}
        style={styles.card}
      />
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  heading: { marginTop: 20, marginBottom: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8, paddingHorizontal: 14 },
  card: { flex: 1, width: 'auto', marginLeft: 0, marginTop: 0 },
  chosenCard: { borderColor: theme.primaryBase },
  chosen: { color: theme.accentText },
  applied: { color: theme.textDisabledNew },
  missed: { color: theme.borderPrimary },
}));

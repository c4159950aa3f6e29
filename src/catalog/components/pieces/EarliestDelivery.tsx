import { memo, useRef, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos } from '@/core/values/money';
import { minimumTexts as texts } from '@/goods/minimumTexts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface EarliestDeliveryProps {
  merchant?: Partial<MerchantRecord>;
  /** The delivery day to show if `merchant` has no `earliest_delivery_day`. */
  selectedDeliveryDate?: string;
  prefix?: string;
  /** The extra fee for a delivery on the shown day. */
  fee?: number;
  format?: string;
  /** Shown if the date can't be read. */
  fallbackText?: string;
  iconColor?: string;
  showIcon?: boolean;
  textStyles?: StyleProp<TextStyle>;
  /** Reports how long the date took to appear. */
  showTTI?: boolean;
  screenName?: string;
  /** The format of `selectedDeliveryDate`. */
  dateInputFormat?: string;
}

/** For example "Saturday, Dec 26 (+₱49.00)". The invisible joiner keeps the plus sign and the amount on one line. */
export const withFee = (date: string, fee = 0) => (fee > 0 ? `${date} (+\u2060${getFormattedPesos(fee)})` : date);

/** The day on which a supplier delivers. */
export const EarliestDelivery = memo(
  ({
    merchant = {},
    selectedDeliveryDate,
    prefix = `${texts.EARLIEST_DELIVERY}, `,
    fee = 0,
    format = dateFormats.ddddMMMD,
    fallbackText = '',
    iconColor,
    showIcon = true,
    textStyles,
    showTTI = false,
    screenName,
    dateInputFormat = dateFormats.mmmmDdYyyy,
  }: EarliestDeliveryProps) => {
    const theme = useTheme();
    const styles = useStyles();
    const [startTime] = useState(getCurrentTime);
    const isDoneTTI = useRef(false);
    useViewComponentTTI({ predicate: showTTI, isDoneTTI, startTime, componentName: ttiComponentNames.DELIVERY_DATES });

    const ownDay = merchant.earliest_delivery_day;
    const given = ownDay || selectedDeliveryDate;
    if (isEmpty(given)) return null;
    const date = formatDate(given, format, ownDay ? dateFormats.yyyyMmDd : dateInputFormat);
    if (!date && !fallbackText) return null;
    const isInSmallCart =
      screenName === screenNames.MyCart && isFlagEnabled(featureFlagKeys.IS_SMALL_ORDER_FEE_ENABLED);
    return (
      <View style={styles.row}>
        {showIcon && date ? (
          <FAIcon
            icon={iconNames.TRUCK_FAST}
            size={16}
            color={isInSmallCart ? theme.deliveryInfo : iconColor || theme.primaryBase}
          />
        ) : null}
        <Text style={[styles.text, textStyles]}>{date ? prefix + withFee(date, fee) : fallbackText}</Text>
      </View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
}));

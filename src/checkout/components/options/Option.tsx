import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { type PaymentOption, PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { getPaymentPromoInfo } from '@/checkout/rules/payment/paymentPromos';
import { testIds } from '@/checkout/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { envConfig } from '@/core/settings/envConfig';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { SoftTag } from '@/ui/components/SoftTag';
import { RadioMark } from '@/ui/fields/RadioMark';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { ZTLedra } from '@/ui/illustrations/ZTLedra';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const OptionIcon = ({ type, FAIconName = '', isDisabled }: PaymentOption) => {
  const styles = useStyles();
  if (envConfig.HIDE_WALLETS && type !== PaymentOptionTypes.COD) return null;
  const drawing = {
    [PaymentOptionTypes.TOKARA]: <ZTCoin width={24} height={24} />,
    [PaymentOptionTypes.LEDRA]: <ZTLedra width={40} height={40} />,
  }[String(type)];
  return (
    <View style={[styles.plate, isDisabled && styles.faded]}>
      {drawing ?? <FAIcon icon={FAIconName} size={20} color={isDisabled ? styles.off.color : styles.title.color} />}
    </View>
  );
};

interface PromoLineProps {
  option: PaymentOption;
  isSelected: boolean;
  paymentAmount: number;
  displayMerchantName?: string;
  /** The name of the payee. Each payee has its own promotions. */
  payee?: string;
  /** True while the promotions are still loading. */
  isLate?: boolean;
}

const PromoLine = ({ option, payee, isLate, ...others }: PromoLineProps) => {
  const styles = useStyles();
  const { paymentPromoOption } = option.merchantPaymentProfile ?? {};
  const { message } = getPaymentPromoInfo({ paymentPromoOption, ...others });
  return (
    <ReservedRoom name={`payment promo ${payee} ${option.id}`} isLate={isLate}>
      {message !== '' && !option.isDisabled && (
        <View style={styles.promo}>
          <FAIcon icon={iconNames.TAG} size={16} color={styles.promoText.color} />
          <Text style={[styles.promoText, others.isSelected && styles.promoChosen]}>{message}</Text>
        </View>
      )}
    </ReservedRoom>
  );
};

interface OptionProps extends Omit<PromoLineProps, 'option' | 'isSelected'> {
  paymentOption: PaymentOption;
  /** The kinds of `paymentOption`. They are listed under it, and the owner chooses one of them instead. */
  subOptions?: readonly PaymentOption[];
  selectedId?: string | number;
  onPress: (option: PaymentOption) => void;
  /** The card fee, or the date for paying back credit. It is shown only if this option is chosen. */
  children?: ReactNode;
}

/** One way to pay. If it has several kinds, they are listed under it. */
export const Option = ({ paymentOption, subOptions = [], selectedId, onPress, children, ...promo }: OptionProps) => {
  const styles = useStyles();
  const {
    id,
    title,
    subtitle,
    subOptionId,
    subOptionDescription,
    tag,
    isDisabled,
    noInteractions,
    icons = [],
  } = paymentOption;
  const isSelected = !noInteractions && selectedId !== undefined && [id, subOptionId].includes(Number(selectedId));
  return (
    <View style={[styles.card, isSelected && styles.chosen]}>
      <TouchableOpacity
        style={styles.row}
        onPress={() => onPress(paymentOption)}
        disabled={isDisabled || noInteractions}
        activeOpacity={0.8}
        accessibilityRole={noInteractions ? 'header' : 'radio'}
        aria-checked={noInteractions ? undefined : isSelected}
        aria-disabled={isDisabled}
        {...getID(testIds.PAYMENT_DETAILS_SCREEN.getOptionTestId(id))}
      >
        <OptionIcon {...paymentOption} />
        <View style={styles.words}>
          <View style={styles.titleLine}>
            <Text style={[styles.title, isDisabled && styles.off]}>{title}</Text>
            {tag ? <SoftTag label={tag} /> : null}
          </View>
          {subtitle ? <Text style={[styles.subtitle, isDisabled && styles.off]}>{subtitle}</Text> : null}
          {subOptionDescription && !isDisabled ? <Text style={styles.subtitle}>{subOptionDescription}</Text> : null}
          {icons.length > 0 && (
            <View style={styles.brands} aria-label={icons.join(', ')}>
              {icons.map((brand) => (
                <Text key={brand} style={styles.brand}>
                  {brand}
                </Text>
              ))}
            </View>
          )}
        </View>
        {!isDisabled && !noInteractions && <RadioMark isSelected={isSelected} />}
      </TouchableOpacity>
      {!noInteractions && <PromoLine option={paymentOption} isSelected={isSelected} {...promo} />}
      {subOptions.map((kind) => {
        const isKindSelected = kind.id === selectedId;
        return (
          <View key={kind.id}>
            <TouchableOpacity
              style={[styles.row, styles.kind]}
              onPress={() => onPress(kind)}
              disabled={isDisabled || kind.isDisabled}
              activeOpacity={0.8}
              accessibilityRole="radio"
              aria-checked={isKindSelected}
              aria-disabled={kind.isDisabled}
              {...getID(testIds.PAYMENT_DETAILS_SCREEN.getOptionTestId(kind.id))}
            >
              <View style={styles.words}>
                <View style={styles.titleLine}>
                  <Text style={[styles.kindTitle, kind.isDisabled && styles.off]}>{kind.title}</Text>
                  {kind.tag ? <SoftTag label={kind.tag} /> : null}
                </View>
                {kind.subtitle ? (
                  <Text style={[styles.subtitle, kind.isDisabled && styles.off]}>{kind.subtitle}</Text>
                ) : null}
              </View>
              {!kind.isDisabled && <RadioMark isSelected={isKindSelected} />}
            </TouchableOpacity>
            <PromoLine option={{ ...paymentOption, ...kind }} isSelected={isKindSelected} {...promo} />
            {isKindSelected ? children : null}
          </View>
        );
      })}
      {isSelected ? children : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), paddingHorizontal: 12 },
  // A thicker border needs a smaller padding, so that the content stays in place.
  chosen: {
    marginVertical: -1,
    paddingHorizontal: 11,
    borderWidth: 2,
    borderColor: theme.primaryBase,
    backgroundColor: theme.primaryBG2Color,
  },
  row: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 12 },
  plate: {
    ...Containers.columnCenterCenter,
    width: 40,
    height: 40,
    borderRadius: 8,
    backgroundColor: theme.highlight,
    overflow: 'hidden',
  },
  faded: { opacity: 0.5 },
  words: { flex: 1 },
  titleLine: { ...Containers.rowAlignCenterWrap, columnGap: 8 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  kindTitle: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  off: { color: theme.textDisabled },
  kind: { minHeight: 44, borderTopWidth: 1, borderColor: theme.borderTertiary },
  brands: { ...Containers.rowStartStartWrap, gap: 4, marginTop: 4 },
  brand: {
    ...Typography.boldText,
    paddingHorizontal: 6,
    fontSize: 10,
    lineHeight: 18,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.borderTertiary,
    color: theme.lightBGHigh,
    backgroundColor: theme.colorBGTextHigh,
    overflow: 'hidden',
  },
  promo: { ...Containers.rowStartStart, gap: 8, paddingBottom: 12 },
  promoText: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.accentText },
  promoChosen: { fontFamily: Typography.semiBoldText.fontFamily },
}));

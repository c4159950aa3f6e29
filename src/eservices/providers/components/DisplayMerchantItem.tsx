import { memo } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { EServiceProvider } from '@/contract/records/eServiceProvider';
import { isVoucherBiller } from '@/eservices/rules/billForm';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export interface DisplayMerchantItemProps {
  item: EServiceProvider;
  index: number;
  onPress: (tapped: { item: EServiceProvider; index: number }) => void;
  /** The service or category that the list shows. It is only used for test ids. */
  category: string;
  arrowIcon?: string;
  /**
   * True for the row of an e-wallet with several options. A press shows these options, and `isAccordionOption` is true
   * for their rows.
   */
  isAccordionHeader?: boolean;
  isAccordionOption?: boolean;
}

type TextField = 'name' | 'header' | 'subtext' | 'description' | 'image_url' | 'image' | 'biller_category_name';

/** The texts and the picture of a provider. Each kind of provider has them in different fields. */
const shownOf = (provider: EServiceProvider, isOption: boolean) => {
  const item: Partial<Record<TextField, string | null>> = provider as object;
  return {
    name: (isOption && item.header) || item.name,
    text: item.subtext || item.description,
    uri: item.image_url ?? item.image,
    isVoucher: isVoucherBiller(item.biller_category_name ?? ''),
  };
};

/** One row in the list of providers. */
export const DisplayMerchantItem = memo(
  ({
    item,
    index,
    onPress,
    category,
    arrowIcon = iconNames.CHEVRON_RIGHT,
    isAccordionHeader = false,
    isAccordionOption = false,
  }: DisplayMerchantItemProps) => {
    const styles = useStyles();
    const { name, text, uri, isVoucher } = shownOf(item, isAccordionOption);
    return (
      <TouchableOpacity
        style={styles.row}
        activeOpacity={isAccordionHeader ? 1 : 0.8}
        accessibilityRole="button"
        onPress={() => onPress({ item, index })}
        {...getID(`${category}-service-${index}-${item.name}`)}
      >
        {isVoucher ? (
          <View style={[styles.logo, styles.ticket]}>
            <FAIcon icon="ticket" size={36} color={styles.icon.color} />
          </View>
        ) : (
          <ZTImage isFastImage source={{ uri }} customStyles={styles.logo} resizeMode="contain" />
        )}
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={lineLimit(2)}>
            {name}
          </Text>
          {text ? (
            <Text style={isAccordionOption ? styles.text : styles.badge} numberOfLines={lineLimit(isVoucher ? 2 : 1)}>
              {text}
            </Text>
          ) : null}
        </View>
        <FAIcon icon={arrowIcon} size={16} color={styles.arrow.color} />
      </TouchableOpacity>
    );
  },
);

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 12,
    minHeight: 72,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  logo: { ...cardEdge(theme), width: 55, height: 55, backgroundColor: theme.colorBGTextHigh },
  ticket: Containers.columnCenterCenter,
  icon: { color: theme.primaryBase },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...Typography.mediumText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  badge: {
    ...Typography.mediumText,
    maxWidth: '90%',
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: theme.accentText,
    backgroundColor: theme.highlight,
  },
  arrow: { color: theme.textLow },
}));

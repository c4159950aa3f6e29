import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { blockTexts as texts } from '@/checkout/blockTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface BlockHeadProps {
  payload: MerchantOrderPayload;
  onEdit: () => void;
  /** The checkbox before the supplier's name. */
  tick?: ReactNode;
}

/** The supplier of an order, with the number of products and their total price. */
export const BlockHead = ({ payload, onEdit, tick }: BlockHeadProps) => {
  const styles = useStyles();
  const { id, name, image, productList } = payload;
  return (
    <View style={styles.row}>
      {tick}
      {image ? (
        <ZTImage source={{ uri: String(image) }} customStyles={styles.logo} />
      ) : (
        <View style={[styles.logo, styles.plate]}>
          <FAIcon icon={iconNames.STORE} size={22} color={styles.note.color} />
        </View>
      )}
      <View style={[styles.words, { minWidth: scaledWithText(80) }]}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        <Text style={styles.note}>
          {texts.ITEMS_AND_AMOUNT(productList.length, getFormattedPesos(orderFigures(payload).goods))}
        </Text>
      </View>
      <TouchableOpacity
        style={styles.edit}
        onPress={onEdit}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={`${appStrings.EDIT}, ${name}`}
        {...getID(`edit-cart-${id}`)}
      >
        <FAIcon icon={iconNames.PEN} size={14} color={styles.editLabel.color} />
        <Text style={styles.editLabel}>{appStrings.EDIT}</Text>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, flexWrap: 'wrap', columnGap: 12 },
  logo: { width: 40, height: 40, borderRadius: 8 },
  plate: { ...Containers.columnCenterCenter, backgroundColor: theme.highlight },
  words: { flex: 1 },
  name: { ...Typography.semiBoldText, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  edit: { ...Containers.rowStartCenter, gap: 6, minHeight: 44, marginLeft: 'auto' },
  editLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
}));

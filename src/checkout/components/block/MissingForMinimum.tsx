import { Text, View } from 'react-native';
import { blockTexts as texts } from '@/checkout/blockTexts';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { getMinimumOrderAmount } from '@/goods/rules/cart/minimumOrder';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MissingForMinimumProps {
  payload: MerchantOrderPayload;
  onAddItems: () => void;
}

/** Shows how much the cart lacks for the supplier's minimum order, with a button for adding goods. */
export const MissingForMinimum = ({ payload, onAddItems }: MissingForMinimumProps) => {
  const styles = useStyles();
  const minimum = getMinimumOrderAmount(payload);
  const { amount } = payload;
  return (
    <View style={styles.part}>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${Math.max(0, (amount / minimum) * 100)}%` }]} />
      </View>
      <View style={styles.row}>
        <Text style={styles.words}>
          {texts.MISSING_FOR_MINIMUM(getFormattedPesos(minimum - amount), getFormattedPesos(minimum))}
        </Text>
        <ZTButton
          label={appStrings.ADD_ITEMS}
          onPress={onAddItems}
          buttonStyles={styles.button}
          textStyles={styles.label}
          buttonTestID={`add-items-${payload.id}`}
        />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  part: { gap: 10 },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: theme.highlight },
  bar: { height: 6, borderRadius: 3, backgroundColor: theme.warningBase },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  words: { ...Typography.mediumText, ...TextSize.row, flex: 1, color: theme.warningText },
  button: {
    ...Containers.columnCenterCenter,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: theme.primaryBase,
  },
  label: { ...Typography.boldText, ...TextSize.row, color: theme.primaryBase },
}));

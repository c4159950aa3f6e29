import { Text } from 'react-native';
import { screenTexts as texts } from '@/cart/screenTexts';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Tells the owner whether to check out one supplier at a time or several together. */
export const CartListNotice = () => {
  const styles = useStyles();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  return (
    <Text style={styles.notice}>{isSimplified ? texts.ORDER_HOME_NOTICE_MULTIPLE_CARTS : texts.ORDER_HOME_NOTICE}</Text>
  );
};

const useStyles = createStyles((theme) => ({
  notice: {
    ...Typography.regularText,
    ...TextSize.text,
    paddingTop: 4,
    paddingBottom: 12,
    paddingHorizontal: 14,
    color: theme.textMid,
  },
}));

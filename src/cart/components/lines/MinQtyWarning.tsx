import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { view_popup } from '@/analytics/events/popups';
import { lineTexts as texts } from '@/cart/lineTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MinQtyWarningProps {
  screenName?: string;
  showWarning: boolean;
}

/** Warns that a product is below its minimum. Each time the cart is opened, the warning appears at most once. */
export const MinQtyWarning = ({ screenName = screenNames.KartActivity, showWarning }: MinQtyWarningProps) => {
  const styles = useStyles();
  const wasShown = useRef(false);
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const isFirst = showWarning && !wasShown.current;
    setShown(isFirst);
    if (!isFirst) return;
    wasShown.current = true;
    view_popup({ parameters: { popup_name: popUpNames.MoqCartWarning, current_screen_name: screenName } });
  }, [showWarning]);
  if (!isShown) return null;
  return (
    <View style={styles.box} accessibilityRole="alert">
      <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={18} color={styles.words.color} />
      <Text style={styles.words}>{texts.MIN_QTY_EDIT_CART_CHANGED}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  box: {
    ...Containers.rowStartCenter,
    gap: 8,
    marginVertical: 8,
    marginHorizontal: 14,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.negativeBase,
    backgroundColor: theme.negativeBG,
  },
  words: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.errorText },
}));

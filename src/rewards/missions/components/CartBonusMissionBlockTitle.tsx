import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { texts } from '@/rewards/missions/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { cartBonusTargetAmount, cashBackAmount } = CART_BONUS_CATEGORY;

const Picture = () => (
  <ZTIcons icon={illustrationNames.REWARD} width={100} height={60} iconStyle={{ marginBottom: 0 }} />
);

/** Tells the owner what the cart needs for its bonus, or that the bonus is reached. */
export const CartBonusMissionBlockTitle = ({ isTargetReached }: { isTargetReached: boolean }) => {
  const styles = useStyles();
  if (!isTargetReached) {
    return (
      <>
        <View style={styles.row}>
          <Text style={styles.ahead}>
            {texts.ORDER} <Text style={styles.bold}>{`${currencySign}${cartBonusTargetAmount}`}</Text> {texts.OF}{' '}
          </Text>
          <Picture />
          <Text style={styles.ahead}>,</Text>
        </View>
        <Text style={styles.ahead}>
          {texts.GET.toLowerCase()}{' '}
          <Text style={styles.bold}>{`${currencySign}${cashBackAmount} ${appStrings.CASHBACK}`}</Text>
        </Text>
      </>
    );
  }
  const getYour = texts.GET_YOUR.toLowerCase();
  const [before = '', after = ''] = texts.CART_BONUS_TARGET_REACHED.split(new RegExp(getYour, 'i'));
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.reached}>
          <Text style={styles.bold}>{texts.YAY_TEXT}</Text> {before}
          {getYour}{' '}
        </Text>
        <Picture />
      </View>
      <Text style={styles.reached}>{after.trim()}</Text>
    </>
  );
};

const useStyles = createStyles((theme) => {
  const text = { ...Typography.regularText, fontSize: 15, lineHeight: 22.5, letterSpacing: 0.75 };
  return {
    row: { flexDirection: 'row', alignItems: 'center' },
    ahead: { ...text, color: theme.QuickATCCartIconColor },
    reached: { ...text, color: theme.colorBGTextHigh },
    bold: { ...Typography.boldText, fontSize: 15 },
  };
});

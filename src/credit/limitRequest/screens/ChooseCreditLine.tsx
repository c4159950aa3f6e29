import { Text, View } from 'react-native';
import { click_option } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { CreditLineLimit } from '@/contract/records/credit';
import { STATUS_TYPES } from '@/contract/transactions';
import type { ScreenProps } from '@/core/feature';
import { currencySign } from '@/core/settings/currency';
import { amountRoundedDownWithCommas } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { limitTexts as texts } from '@/credit/limitTexts';
import { useGetCreditLimits } from '@/credit/requests/useRequestCreditLimit';
import { coolingPeriodEnd } from '@/credit/rules/limitRequests';
import { ledraScreenTestIds } from '@/credit/testIds';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.RequestCreditLine.ChooseCreditLine;
const ids = ledraScreenTestIds.REQUEST_CREDIT_LIMIT;

const limitOf = ({ max_limit }: CreditLineLimit) => {
  const [whole, centavos] = amountRoundedDownWithCommas({ amount: max_limit });
  return `${currencySign}${whole}${Number(centavos) ? `.${centavos}` : ''}`;
};

/** Lets the owner choose the credit line that should get a higher limit. */
const ChooseCreditLine = ({ navigation }: ScreenProps<'ChooseCreditLine'>) => {
  const styles = useStyles();
  const { loaded, creditLimits } = useGetCreditLimits();

  const choose = (option: CreditLineLimit) => {
    click_option({ parameters: { option_name: option.label, current_screen_name: screenName } });
    const date = coolingPeriodEnd(option);
    if (date) navigation.navigate('ProcessingStateScreen', { status: STATUS_TYPES.COOLING_PERIOD, date });
    else navigation.navigate('InputAmountScreen', { option });
  };
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false} testID={ids.REQUEST_CREDIT_LIMIT}>
      <LoadedList
        loaded={loaded}
        data={creditLimits}
        keyExtractor={({ credit_limit_id }) => String(credit_limit_id)}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Text style={styles.heading} accessibilityRole="header" {...getID(ids.REQUEST_CREDIT_LIMIT + ids.HEADER)}>
            {texts.CHOOSE_CREDIT_LINE_INCREASE}
          </Text>
        }
        renderItem={({ item, index }) => (
          <TouchableOpacity
            style={styles.line}
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={() => choose(item)}
            {...getID(`${ids.LIMIT}-${index + 1}`)}
          >
            <IconDisc icon={iconNames.CART_SHOPPING} size={44} iconSize={20} />
            <View style={styles.words}>
              <Text style={styles.name}>{item.label}</Text>
              {toNumber(item.max_limit) > 0 && (
                <Text style={styles.text}>
                  {`${texts.CURRENT_LIMIT} `}
                  <Text style={styles.limit}>{limitOf(item)}</Text>
                </Text>
              )}
            </View>
            <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.text.color} />
          </TouchableOpacity>
        )}
        empty={<ZTEmptyList message={texts.NO_LINES} />}
        failedText={texts.LIMITS_NOT_LOADED}
      />
    </SimpleTemplate>
  );
};

export default ChooseCreditLine;

const useStyles = createStyles((theme) => ({
  list: { gap: 8, paddingBottom: 16 },
  heading: {
    ...Typography.boldText,
    paddingTop: 4,
    paddingBottom: 12,
    paddingHorizontal: 14,
    fontSize: 20,
    lineHeight: 28,
    color: theme.textHigh,
  },
  line: { ...cardRow(theme), marginHorizontal: 14 },
  words: { flex: 1 },
  name: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  limit: { ...Typography.semiBoldText, ...TextSize.text, color: theme.textHigh },
}));

import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { getShortPesos } from '@/core/values/money';
import { MiraboCounterEllipse } from '@/rewards/club/components/MiraboCounterEllipse';
import { MiraboInviteSuki } from '@/rewards/club/components/MiraboInviteSuki';
import { useClubTiming } from '@/rewards/club/components/useClubTiming';
import { VoucherListItem } from '@/rewards/club/components/VoucherListItem';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconWithWord } from '@/ui/header/IconWithWord';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboRedemptionSuccess;
const ids = miraboClubTestIds.REDEMPTION_SCREEN;

/**
 * Shows that the promo is redeemed. The store has received the discount in coins, and the owner now gives it to the
 * customer.
 */
const MiraboRedemptionSuccess = ({ route: { params }, navigation }: ScreenProps<'MiraboRedemptionSuccess'>) => {
  const styles = useStyles();
  const { vouchers, peso, redeemedAt, mobile_number, fromScreen } = params;
  useClubTiming({
    fromScreen,
    screenName,
    component: 'miraboRedemptionSuccess',
    start: 'TTI_START_MIRABO_REDEMPTION',
  });
  const close = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.CLOSE } });
    navigation.navigate('MiraboHome');
  };
  useBackHandler({ onPressBack: close });
  return (
    <SimpleTemplate showHeader={false} screenName={screenName} otherViewScreenParams={{ mobile_number }}>
      <ZTFlatList
        data={vouchers}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <VoucherListItem voucher={item} roundCheck={false} redeemedAt={redeemedAt} testIdPrefix={ids.PREFIX} />
        )}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <View>
            <TouchableOpacity
              style={styles.close}
              onPress={close}
              accessibilityRole="button"
              accessibilityLabel={appStrings.CLOSE}
              {...getID(ids.CLOSE_BTN)}
            >
              <IconWithWord icon={iconNames.XMARK} word={appStrings.CLOSE} color={styles.icon.color} />
            </TouchableOpacity>
            <View style={styles.head}>
              <Text style={styles.title} accessibilityRole="header" {...getID(ids.HEADER)}>
                {texts.SUCCESS_GIVE_PROMO_TO_SUKI}
              </Text>
              <MiraboCounterEllipse currentPart={4} />
            </View>
            {peso !== undefined && (
              <Text style={styles.discount} {...getID(ids.DISCOUNT_TITLE)}>
                {texts.GIVE_DISCOUNT(getShortPesos(peso))}
              </Text>
            )}
            <Text style={styles.text}>{texts.BABALIK_ITO_SA_TOKARA_WALLET}</Text>
          </View>
        }
        ListFooterComponent={
          <MiraboInviteSuki title={texts.GUSTO_PA_KUMITA_SA_MIRABO} screenName={screenName} testIdPrefix={ids.PREFIX} />
        }
      />
    </SimpleTemplate>
  );
};

export default MiraboRedemptionSuccess;

const useStyles = createStyles((theme) => ({
  content: { gap: 16, paddingHorizontal: 14, paddingBottom: 20 },
  close: { alignSelf: 'flex-start', justifyContent: 'center', minWidth: 44, height: 56 },
  icon: { color: theme.primaryBase },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...Typography.boldText, ...TextSize.page, flex: 1, color: theme.textHigh },
  discount: { ...Typography.boldText, marginTop: 12, fontSize: 32, lineHeight: 44, color: theme.accentText },
  text: { ...Typography.regularText, ...TextSize.lead, color: theme.textMid },
}));

import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { search_keyword } from '@/analytics/events/browsing';
import { view_eserv_sku } from '@/analytics/events/eservices';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { isTelco, isTelcoCategory } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { DisplaySKUList } from '@/eservices/load/components/DisplaySKUList';
import { loadTexts as texts } from '@/eservices/load/texts';
import { useSpendable } from '@/eservices/requests/useSpendable';
import { shownNumber } from '@/eservices/rules/customerNumber';
import { ZTImage } from '@/ui/components/ZTImage';
import { SearchInput } from '@/ui/fields/SearchInput';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.SelectTelcoSKUActivity;
const { runEventSearchKeyword } = search_keyword();

/** Shows the products of one provider, so that the owner can choose one for the customer. */
const SelectSKUScreen = ({ route: { params } }: ScreenProps<'SelectSKUScreen'>) => {
  const styles = useStyles();
  const purchase = usePaymentDetailsSelector().selectedMerchantData;
  const { eService = '', selectedMerchant: provider = {}, inputNumber = '', sukiName } = purchase;
  const [keyword, setKeyword] = useState('');
  const isLoad = isTelco(eService) && isTelcoCategory(provider.category);
  const useCase = isLoad ? useCases.BuyLoad : useCases.GamingAndEPins;
  const spendable = useSpendable(eService);
  useEffect(() => {
    view_eserv_sku({ parameters: { current_screen_category: provider.name, current_screen_name: screenName } });
  }, []);

  const search = (text: string) => {
    if (text) runEventSearchKeyword({ searchString: text, otherParams: { current_screen_name: screenName } });
    setKeyword(text);
  };
  return (
    <SimpleTemplate
      headerTitle={isLoad ? texts.HEADER_TEXT : texts.HEADER_OTHERS}
      screenName={screenName}
      showCartButton={false}
      otherViewScreenParams={{ use_case: useCase, provider: provider.name }}
      otherBackClickParams={{ use_case: useCase, provider: provider.name }}
    >
      <View style={styles.page}>
        <View style={styles.head}>
          <ZTImage source={{ uri: provider.image_url }} customStyles={styles.logo} resizeMode="contain" />
          <View style={styles.words}>
            <Text style={styles.provider} numberOfLines={lineLimit(1)} accessibilityRole="header">
              {isLoad ? `${provider.name} ${texts.LOAD_PACKAGE_APPEND}` : provider.name}
            </Text>
            <Text style={styles.customer} numberOfLines={lineLimit(1)} {...getFullStoryClass()}>
              {texts.FOR_CUSTOMER(sukiName || shownNumber(provider, inputNumber))}
            </Text>
          </View>
        </View>
        <SearchInput
          onSearchTextChange={search}
          onPressSearch={() => {}}
          searchPlaceholder={texts.SEARCH}
          customStyles={styles.search}
          searchTestID="load-product"
          isSearchWanted={false}
        />
        {/* Hide this note for WiFi codes, because they earn no rebate. */}
        {isTelco(eService) && (
          <View style={styles.note}>
            <Text style={styles.customer}>{texts.SUBHEADING_TEXT1}</Text>
            <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={20} height={20} />
            <Text style={styles.strong}>{texts.SUBHEADING_TEXT2}</Text>
            <Text style={styles.customer}>{texts.SUBHEADING_TEXT3}</Text>
          </View>
        )}
        <DisplaySKUList
          filterKeyword={keyword}
          spendable={spendable}
          useCase={useCase}
          fromQuickLoad={params.fromQuickLoad}
          isFromQuickAccess={params.isFromQuickAccess}
          ttiTimeStart={params.ttiTimeStart}
        />
      </View>
    </SimpleTemplate>
  );
};

export default SelectSKUScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, paddingTop: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12, paddingHorizontal: 14 },
  logo: { width: 40, height: 40, borderRadius: 8 },
  words: { flex: 1 },
  provider: { ...Typography.boldText, fontSize: 17, lineHeight: 24, color: theme.textHigh },
  customer: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  strong: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
  search: { flex: 0, marginHorizontal: 14 },
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
}));

import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { search_keyword } from '@/analytics/events/browsing';
import { view_eserv_sku } from '@/analytics/events/eservices';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { useCases } from '@/contract/analyticsNames';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { DisplaySKUList } from '@/eservices/load/components/DisplaySKUList';
import { loadTexts as texts } from '@/eservices/load/texts';
import { useSpendable } from '@/eservices/requests/useSpendable';
import { isTelco, isTelcoCategory } from '@/eservices/rules/serviceTests';
import { SearchInput } from '@/ui/components/SearchInput';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.SelectTelcoSKUActivity;
const { runEventSearchKeyword } = search_keyword();

/** The products of one provider: the owner chooses what the customer gets. */
const SelectSKUScreen = ({ route: { params } }: ScreenProps<'SelectSKUScreen'>) => {
  const styles = useStyles();
  const { eService = '', selectedMerchant: provider = {} } = usePaymentDetailsSelector().selectedMerchantData;
  const [keyword, setKeyword] = useState('');
  const isLoad = isTelco(eService) && isTelcoCategory(provider.category);
  const useCase = isLoad ? useCases.BuyLoad : useCases.GamingAndEPins;
  const spendable = useSpendable(eService);
  useEffect(() => {
    view_eserv_sku({ parameters: { current_screen_category: provider.name } });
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
        <Text style={styles.provider} numberOfLines={1} accessibilityRole="header">
          {provider.name}
        </Text>
        <SearchInput
          onSearchTextChange={search}
          onPressSearch={() => {}}
          searchPlaceholder={texts.SEARCH}
          customStyles={styles.search}
          searchTestID="load-product"
          isSearchWanted={false}
        />
        <Text style={styles.note}>{texts.COINS_BACK}</Text>
        <DisplaySKUList
          filterKeyword={keyword}
          spendable={spendable}
          useCase={useCase}
          fromQuickLoad={params.fromQuickLoad}
          ttiTimeStart={params.ttiTimeStart}
        />
      </View>
    </SimpleTemplate>
  );
};

export default SelectSKUScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, paddingTop: 8, paddingHorizontal: 14 },
  provider: { ...Typography.boldText, paddingBottom: 8, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  search: { flex: 0 },
  note: { ...Typography.regularText, paddingVertical: 8, fontSize: 13, lineHeight: 18, color: theme.textMid },
}));

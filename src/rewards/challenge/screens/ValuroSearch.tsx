import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { enter_search, search_keyword, view_search_results } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ChallengeBanner } from '@/rewards/challenge/components/ChallengeBanner';
import { PriceList } from '@/rewards/challenge/components/PriceList';
import { useValuroSearch } from '@/rewards/challenge/requests/useValuroSearch';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { SearchInput } from '@/ui/fields/SearchInput';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.ValuroSearch;
const prefix = ids.VALURO_SEARCH_PREFIX;
/** The search begins when the owner hasn't typed for this many milliseconds. */
const pause = 300;

/** Finds a product of the challenge by its name. */
const ValuroSearch = ({ navigation }: ScreenProps<'ValuroSearch'>) => {
  const styles = useStyles();
  const search = useValuroSearch();
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const type = (typed: string) => {
    search_keyword().runEventSearchKeyword({ searchString: typed, otherParams: { current_screen_name } });
    setText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => search.onSearch(typed), pause);
  };
  const { query, products, pages } = search;
  useEffect(() => {
    const count = products.length;
    if (!query || !count || pages.status !== 'loaded') return;
    const product_names = products.map(({ name = '' }) => name).join(',');
    view_search_results({ parameters: { product_names, count, current_screen_name } });
  }, [query, products, pages.status]);

  const cancel = () => {
    click_button({ parameters: { button_name: ButtonNames.Valuro.CANCEL, current_screen_name } });
    navigation.goBack();
  };
  return (
    <SimpleTemplate showHeader={false} screenName={current_screen_name}>
      <View style={styles.bar}>
        <SearchInput
          searchText={text}
          onSearchTextChange={type}
          onPressSearch={() => {}}
          onSearchFocus={() => enter_search({ parameters: { current_screen_name } })}
          onClear={() => click_button({ parameters: { 'Button Name': ButtonNames.Valuro.CLEAR, current_screen_name } })}
          searchPlaceholder={texts.SEARCH_A_PRODUCT}
          searchTestID={prefix + ids.SEARCH_FIELD}
        />
        <TouchableOpacity
          style={styles.cancel}
          onPress={cancel}
          accessibilityRole="button"
          {...getID(prefix + ids.CANCEL_BTN)}
        >
          <Text style={styles.cancelText}>{appStrings.CANCEL}</Text>
        </TouchableOpacity>
      </View>
      <PriceList
        search={search}
        screenName={current_screen_name}
        testIdPrefix={prefix}
        header={
          <View style={styles.banner}>
            <ChallengeBanner text={texts.VL_INSTRUCTION_TEXT} />
          </View>
        }
      />
    </SimpleTemplate>
  );
};

export default ValuroSearch;

const useStyles = createStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 14, paddingVertical: 8 },
  banner: { paddingHorizontal: 14, paddingBottom: 8 },
  cancel: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14 },
  cancelText: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));

import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { suki_search_keyword } from '@/analytics/events/customers';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { LoadedList } from '@/ui/lists/LoadedList';
import { createStyles } from '@/ui/theme/createStyles';
import { Search } from './Search';
import { SukiListEmptyView } from './SukiListEmptyView';

interface SearchedCustomersProps<Person> {
  people: readonly Person[];
  loaded: Parameters<typeof LoadedList>[0]['loaded'];
  failedText: string;
  /** Stays the same function, so that rows are drawn once. */
  renderItem: (row: { item: Person }) => ReactElement;
  keyExtractor: (person: Person, index: number) => string;
  /** When there is nobody at all. */
  empty: ReactElement;
  placeholder: string;
  searchID: string;
  screenName: string;
  /** Stands between search and list. */
  children?: ReactElement;
  ListHeaderComponent?: ReactElement;
}

/** People by their first names, as far as these hold what is typed. Typing draws the list anew, and nothing else. */
export const SearchedCustomers = <Person extends { first_name: string }>({
  people,
  empty,
  placeholder,
  searchID,
  screenName,
  children,
  ...list
}: SearchedCustomersProps<Person>) => {
  const styles = useStyles();
  const [text, setText] = useState('');
  const search = (typed: string) => {
    suki_search_keyword({ parameters: { search_keyword_typed: typed, current_screen_name: screenName } });
    setText(typed);
  };
  const wanted = text.toUpperCase();
  const found = wanted ? people.filter(({ first_name }) => first_name.toUpperCase().includes(wanted)) : people;
  return (
    <>
      <View style={styles.search}>
        <Search onTextChange={search} placeholder={placeholder} testId={searchID} />
        {children}
      </View>
      <LoadedList
        {...list}
        data={found}
        empty={people.length ? <SukiListEmptyView text={texts.NOBODY_FOUND} /> : empty}
      />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  search: {
    gap: 12,
    paddingHorizontal: 14,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
}));

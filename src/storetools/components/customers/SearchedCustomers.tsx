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
  /** Must stay the same function, because a new one draws all rows again. */
  renderItem: (row: { item: Person }) => ReactElement;
  keyExtractor: (person: Person, index: number) => string;
  /** Shown if the list has no people at all. */
  empty: ReactElement;
  placeholder: string;
  searchID: string;
  screenName: string;
  /** Shown between the search field and the list. */
  children?: ReactElement;
  ListHeaderComponent?: ReactElement;
}

/** A list of people with a search by first name. While the owner types, only the list is drawn again. */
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

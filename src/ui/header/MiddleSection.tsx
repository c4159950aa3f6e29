import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SearchInput, type SearchInputProps } from '@/ui/fields/SearchInput';
import { testIdSuffixes } from '@/ui/testIds';
import { HeaderText, type HeaderTextProps } from './HeaderText';
import { SearchButton } from './SearchButton';

export interface MiddleSectionProps
  extends Omit<HeaderTextProps, 'headerTextID'>,
    Partial<Omit<SearchInputProps, 'customStyles' | 'searchTestID'>> {
  /** Replaces the title and the search. */
  renderMiddleComponent?: (() => ReactNode) | null;
  showSearchButton?: boolean;
  showSearchInput?: boolean;
  /** The text of the search button. */
  displayText?: string;
  /** The supplier that is selected when the search opens. */
  searchMerchantId?: string;
  searchButtonStyles?: StyleProp<ViewStyle>;
  middleSectionID?: string;
}

const nothing = () => {};

/** The middle of a header: the title, or a way to search. */
export const MiddleSection = ({
  renderMiddleComponent,
  showSearchButton,
  showSearchInput,
  displayText,
  searchMerchantId,
  searchButtonStyles,
  middleSectionID = '',
  onPressSearch = nothing,
  onSearchTextChange = nothing,
  searchText,
  searchPlaceholder,
  onSearchFocus,
  onSearchBlur,
  ...title
}: MiddleSectionProps) => {
  const searchTestID = `${middleSectionID}-${testIdSuffixes.HEADER.SEARCH_BAR}`;
  if (renderMiddleComponent) return renderMiddleComponent();
  if (showSearchButton) {
    return (
      <SearchButton
        displayText={displayText}
        searchMerchantId={searchMerchantId}
        searchTestID={searchTestID}
        customStyles={searchButtonStyles}
      />
    );
  }
  if (showSearchInput) {
    return (
      <SearchInput
        searchText={searchText}
        searchPlaceholder={searchPlaceholder}
        onPressSearch={onPressSearch}
        onSearchTextChange={onSearchTextChange}
        onSearchFocus={onSearchFocus}
        onSearchBlur={onSearchBlur}
        customStyles={searchButtonStyles}
        searchTestID={searchTestID}
      />
    );
  }
  return <HeaderText {...title} headerTextID={middleSectionID} />;
};

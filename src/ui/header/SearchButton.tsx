import { type ComponentType, memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { enter_FMCG_search } from '@/analytics/events/browsing';
import { activeMerchant, screenHistory } from '@/analytics/screenHistory';
import { setTTIStartTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate, push } from '@/core/navigation';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

interface SearchButtonProps {
  displayText?: string;
  /** The supplier that is selected when the search opens. Without one, the search covers all suppliers. */
  searchMerchantId?: string;
  searchTestID?: string;
  onSearchButtonPress?: () => void;
  leftIconComponent?: ComponentType | null;
  /** Replaces the magnifier. */
  rightIconComponent?: ComponentType;
  customContainerStyles?: StyleProp<ViewStyle>;
  customStyles?: StyleProp<ViewStyle>;
  customInputStyles?: StyleProp<TextStyle>;
}

const NoIcon = () => null;

/** Looks like a search field and opens the product search. */
export const SearchButton = memo(
  ({
    displayText,
    searchMerchantId,
    searchTestID,
    onSearchButtonPress,
    leftIconComponent: LeftIcon = NoIcon,
    rightIconComponent: RightIcon,
    customContainerStyles,
    customStyles,
    customInputStyles,
  }: SearchButtonProps) => {
    const styles = useStyles();
    const text = displayText || uiTexts.SEARCH_ALL_PRODUCTS;
    const openSearch = () => {
      const { previousScreen } = screenHistory();
      if (searchMerchantId) push('ShopSearch', { merchantId: searchMerchantId });
      else navigate('App', { screen: 'Products', params: { screen: 'Search' } });
      onSearchButtonPress?.();
      enter_FMCG_search({
        parameters: {
          previous_screen_name: previousScreen,
          merchant_id: activeMerchant().id ?? '',
          current_screen_name: screenNames.SearchBrandCategoryActivity,
        },
      });
      setTTIStartTime({ key: storageKeys.TTI_START_PILL_CONTENT_CARD });
    };
    return (
      <TouchableOpacity
        style={[styles.button, customContainerStyles]}
        onPress={openSearch}
        hitSlop={4}
        accessibilityRole="button"
        accessibilityLabel={text}
        {...getID(searchTestID)}
      >
        <View style={[styles.bar, customStyles]}>
          {LeftIcon && !RightIcon && <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={20} color={styles.text.color} />}
          {LeftIcon && <LeftIcon />}
          <Text style={[styles.text, customInputStyles]} numberOfLines={1}>
            {text}
          </Text>
          {RightIcon && <RightIcon />}
        </View>
      </TouchableOpacity>
    );
  },
);

const useStyles = createStyles((theme) => ({
  button: { flex: 1, justifyContent: 'center' },
  bar: {
    ...Containers.rowCenterCenter,
    minHeight: 44,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 12,
    backgroundColor: theme.lightSecondaryBGDisabled,
  },
  text: { ...Typography.regularText, ...TextSize.text, flex: 1, marginLeft: 8, color: theme.lightBGLow },
}));

import { useCallback, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { view_screen } from '@/analytics/screenHistory';
import { startMerchantSelectionTTIs } from '@/catalog/components/merchants/openMerchants';
import { SURVEY_SCREEN } from '@/catalog/rules/recommendations/productSurvey';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { emitAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { shuffled } from '@/core/values/lists';
import { BrandProductItem } from '@/education/components/BrandProductItem';
import { resetEducationalFlags } from '@/education/components/resetEducationalFlags';
import { type BrandProducts, surveyRecord } from '@/education/rules/survey';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.RecoProductsSurveyQuestion;
const { RECOMMENDED_PRODUCTS } = storageKeys;

/** Asks a new owner which brands the store sells. Both buttons store the answer and open the app. */
const RecommendedProductsSelection = () => {
  const styles = useStyles();
  const [brands] = useState(() => shuffled<BrandProducts>(SURVEY_SCREEN.PRODUCT_BRANDS));
  const [ticked, setTicked] = useState<readonly BrandProducts[]>([]);
  const name_of_category_viewed = brands.map(({ label }) => label);

  useEffect(() => {
    view_screen({
      screenName: current_screen_name,
      parameters: {
        previous_screen_name: screenNames.SplashActivity,
        name_of_category_viewed,
        current_screen_name,
      },
    });
  }, []);

  const handleOnCheck = useCallback((brand: BrandProducts, button_name: string) => {
    setTicked((before) => (before.includes(brand) ? before.filter((one) => one !== brand) : [...before, brand]));
    click_button({ parameters: { button_name, current_screen_name } });
  }, []);

  const end = (button_name: string) => {
    click_button({ parameters: { button_name, name_of_category_viewed, current_screen_name } });
    keyValueStore.set(RECOMMENDED_PRODUCTS, JSON.stringify(surveyRecord(ticked)));
    emitAppEvent(RECOMMENDED_PRODUCTS);
    resetEducationalFlags();
    startMerchantSelectionTTIs();
  };

  return (
    <SimpleTemplate screenName={current_screen_name} showHeader={false}>
      <ZTFlatList
        data={brands}
        extraData={ticked}
        keyExtractor={({ label }) => label}
        renderItem={({ item }) => (
          <BrandProductItem brandProducts={item} isTicked={ticked.includes(item)} handleOnCheck={handleOnCheck} />
        )}
        numColumns={3}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <Text style={styles.header} accessibilityRole="header">
              {SURVEY_SCREEN.header}
            </Text>
            <Text style={styles.subHeader}>{SURVEY_SCREEN.subHeader}</Text>
          </>
        }
      />
      <ScreenFoot>
        <LargeButton
          label={SURVEY_SCREEN.buttonName}
          onPress={() => end(ButtonNames.CONTINUE)}
          buttonStyles={ticked.length ? undefined : styles.faint}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={styles.arrow.color} />}
          buttonTestID="survey-continue-btn"
        />
        <LargeButton
          isPlain
          label={SURVEY_SCREEN.secondaryButtonName}
          onPress={() => end(ButtonNames.CLOSE)}
          buttonTestID="survey-skip-btn"
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default RecommendedProductsSelection;

const useStyles = createStyles((theme) => ({
  list: { gap: 16, paddingTop: 24, paddingBottom: 16, paddingHorizontal: 14 },
  row: { gap: 8 },
  header: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  subHeader: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  faint: { opacity: 0.6 },
  arrow: { color: theme.colorBGTextHigh },
}));

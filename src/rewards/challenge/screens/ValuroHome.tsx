import { useRef } from 'react';
import { Text, View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ChallengeBanner } from '@/rewards/challenge/components/ChallengeBanner';
import { PriceList } from '@/rewards/challenge/components/PriceList';
import { useValuroSearch } from '@/rewards/challenge/requests/useValuroSearch';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { getStoreSkus, skuType } from '@/rewards/requests/getStoreSkus';
import { useAsk } from '@/services/requests/useAsk';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.ValuroHomeActivity;

const Magnifier = () => <FAIcon icon={iconNames.SEARCH} size={20} color={useTheme().lightBGLow} />;

/** The home of the price challenge. Owners add their prices here, and see the prices in other stores. */
const ValuroHome = ({ route, navigation }: ScreenProps<'ValuroHome'>) => {
  const styles = useStyles();
  const search = useValuroSearch();
  const { pending, ask } = useAsk();
  useViewComponentTTI({
    predicate: search.pages.status !== 'loading',
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_VALURO,
    componentName: ttiComponentNames.VALURO.SEARCH_PRODUCTS,
    screenName,
  });
  const playWeek = () =>
    ask(
      'week',
      () => getStoreSkus(skuType.weekly),
      (skus) => {
        if (skus.length) navigation.navigate('ValuroWeeklyChallenge', { skus });
        else Toast({ message: texts.NO_WEEK, kind: 'note' });
      },
    );
  return (
    <SimpleTemplate
      headerTitle={appStrings.PRICE_CHALLENGE}
      showCartButton={false}
      screenName={screenName}
      testID={ids.VALURO_PREFIX}
    >
      <PriceList
        search={search}
        screenName={screenName}
        testIdPrefix={ids.VALURO_PREFIX}
        header={
          <View style={styles.header}>
            {route.params.showWeeklyChallenge && (
              <ChallengeBanner title={texts.WEEKLY_CHALLENGE} text={texts.VL_HOME_DESC}>
                <LargeButton
                  label={texts.PLAY_NOW}
                  onPress={playWeek}
                  isLoading={pending !== ''}
                  buttonStyles={styles.play}
                  buttonTestID={ids.VALURO_PREFIX + ids.PLAY_BTN}
                />
              </ChallengeBanner>
            )}
            <ZTFakeTextInput
              placeholder={texts.SEARCH_A_PRODUCT}
              leftComponent={Magnifier}
              onPress={() => navigation.navigate('ValuroSearch')}
              containerStyles={styles.search}
              fakeTextInputId={ids.VALURO_PREFIX + ids.SEARCH_FIELD}
            />
            <Text style={styles.text}>{texts.VL_INSTRUCTION_TEXT}</Text>
          </View>
        }
      />
    </SimpleTemplate>
  );
};

export default ValuroHome;

const useStyles = createStyles((theme) => ({
  header: { gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  play: { alignSelf: 'flex-start', minHeight: 44, marginTop: 10, paddingHorizontal: 24 },
  search: { paddingTop: 0, paddingBottom: 0 },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
}));

import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { withWholeSizes } from '@/core/values/textHelpers';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Pressable } from '@/ui/buttons/pressables';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.ValuroChallenge;

/** Explains the price challenge before the owner adds a first price. */
const ValuroChallenge = ({ route, navigation }: ScreenProps<'ValuroChallenge'>) => {
  const theme = useTheme();
  const { popularSku } = route.params;
  const start = () => navigation.replace('ValuroStack', { screen: 'ValuroChallengeStart', params: { popularSku } });
  const pressStart = () => {
    click_button({ parameters: { button_name: ButtonNames.Valuro.START, current_screen_name } });
    start();
  };
  return (
    <SimpleTemplate
      showCartButton={false}
      screenName={current_screen_name}
      otherViewScreenParams={{ product_id: popularSku?.id }}
      testID={ids.VALURO_PREFIX}
    >
      <Pressable style={styles.page} onPress={start} accessible={false}>
        <PageHeading
          picture={
            popularSku?.image ? (
              <ZTImage source={{ uri: popularSku.image }} customStyles={styles.product} />
            ) : (
              <ZTIcons icon={illustrationNames.MANAGING_STORE} />
            )
          }
          title={texts.VL_CHALLENGE_TITLE}
          text={texts.VL_CHALLENGE_TEXT}
          emphasis={withWholeSizes(popularSku?.name)}
        />
      </Pressable>
      <ScreenFoot>
        <View>
          <LargeButton
            label={texts.START}
            onPress={pressStart}
            rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={theme.colorBGTextHigh} />}
            buttonTestID={ids.VALURO_PREFIX + ids.START_BTN}
          />
        </View>
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default ValuroChallenge;

const styles = {
  product: { width: 160, height: 160, borderRadius: 12 },
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 14 },
} as const;

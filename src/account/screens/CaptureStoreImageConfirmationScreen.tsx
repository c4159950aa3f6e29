import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CameraAccessDialog } from '@/account/components/CameraAccessDialog';
import { testIds } from '@/account/testIds';
import { view_requirement } from '@/analytics/events/signIn';
import { useCases } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { photoTexts as texts } from '@/profile/photoTexts';
import { askToTakePhotos } from '@/profile/requests/askToTakePhotos';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.SignUpActivity;
const advice = [texts.MALINAW_ANG_PICTURE, texts.NABABASA_ANG_STORE];

/** Explains how to take a good photo of the store, before the camera opens. */
const CaptureStoreImageConfirmationScreen = ({
  route: { params },
  navigation,
}: ScreenProps<'CaptureStoreImageConfirmationScreen'>) => {
  const theme = useTheme();
  const styles = useStyles();
  const [isRefused, setRefused] = useState(false);
  useEffect(() => {
    view_requirement({ parameters: { use_case: params.use_case ?? useCases.StorePhoto, current_screen_name } });
  }, []);

  const openCamera = async () => {
    if (await askToTakePhotos()) navigation.navigate('OpenCamera', params);
    else setRefused(true);
  };
  return (
    <SimpleTemplate headerTitle={texts.STORE_TITLE} screenName={current_screen_name} showCartButton={false}>
      <ScrollView contentContainerStyle={styles.page}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.PHOTO_STORE} />}
          title={texts.PICTURAN_ANG_HARAP}
          text={texts.SIGURADUHING}
        />
        <View style={styles.advice}>
          {advice.map((text) => (
            <View key={text} style={styles.line}>
              <FAIcon icon={iconNames.CIRCLE_CHECK} size={20} color={theme.accentText} />
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.OPEN_CAMERA}
          iconComponent={<FAIcon icon={iconNames.CAMERA} size={20} color={theme.colorBGTextHigh} />}
          onPress={openCamera}
          buttonTestID={testIds.CAMERA_ACCESS.CHECK_LOCATION_BUTTON}
        />
      </ScreenFoot>
      <CameraAccessDialog isVisible={isRefused} onClose={() => setRefused(false)} />
    </SimpleTemplate>
  );
};

export default CaptureStoreImageConfirmationScreen;

const useStyles = createStyles((theme) => ({
  page: { flexGrow: 1, justifyContent: 'center', gap: 24, paddingHorizontal: 20, paddingVertical: 16 },
  advice: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: theme.highlight },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textHigh },
}));

import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { openServices } from '@/eservices/components/openServices';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

/** Tells the owner that the store's profile is complete, and that the service opens soon. */
const CompleteProfileReactivation = ({ route: { params } }: ScreenProps<'CompleteProfileReactivation'>) => {
  const styles = useStyles();
  return (
    <SimpleTemplate
      screenName={screenNames.PROCESSING_ESERV_ENABLEMENT}
      otherViewScreenParams={{ service: params.service }}
      showCartButton={false}
      iconName={iconNames.XMARK}
      onPressBack={openServices}
    >
      <View style={styles.page}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.PROCESSING} />}
          title={texts.ALMOST_THERE}
          text={texts.SERVICE_OPENS_SOON}
        />
      </View>
      <ScreenFoot>
        <LargeButton
          label={texts.TO_SERVICES}
          onPress={openServices}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />}
          buttonTestID="profile-reactivation-btn"
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default CompleteProfileReactivation;

const useStyles = createStyles((theme) => ({
  page: { ...Containers.columnCenterCenter, flex: 1, padding: 14 },
  onButton: { color: theme.colorBGTextHigh },
}));

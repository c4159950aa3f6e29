import { View } from 'react-native';
import { ttiComponentNames } from '@/analytics/timingNames';
import { RequestReceived } from '@/auth/mpin/components/RequestReceived';
import { getForgotPasswordScreenData } from '@/auth/rules/mpinFlowHelpers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { closeApp } from '@/platform/device/backButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { useTheme } from '@/ui/theme/themeContext';

/** Tells the owner to wait until the call centre has reset the MPIN. */
const ForgotPassword = ({ route }: ScreenProps<'ForgotPassword'>) => {
  const { iconLightBG, primaryBase } = useTheme();
  return (
    <RequestReceived
      screenName={screenNames.MPIN.ForgotPasswordScreen}
      componentName={ttiComponentNames.MPIN_FLOW.FORGOT_PASSWORD}
      startTime={route.params.startTime}
      renderImgComponent={() => (
        <View style={[styles.disc, { backgroundColor: iconLightBG }]}>
          <FAIcon icon={iconNames.FILE_LINES} size={56} color={primaryBase} />
        </View>
      )}
      {...getForgotPasswordScreenData()}
      buttonName={ButtonNames.HOTLINE_PRINOPROSESO_ANG_REQUEST}
      onPressBack={closeApp}
    />
  );
};

export default ForgotPassword;

const styles = { disc: { ...Containers.columnCenterCenter, width: 124, height: 124, borderRadius: 62 } };

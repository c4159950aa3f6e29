import { ScrollView, Text, View } from 'react-native';
import { setTTIStartTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { openRemittancePart } from '@/eservices/remittance/components/openRemittancePart';
import { PictureBox } from '@/eservices/remittance/components/PictureBox';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { containsSignatureKey, containsUserIDKey } from '@/eservices/remittance/rules/formData';
import { groupsOf, openGroup, openSubGroup } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

const pictures = [
  { name: 'image', isOf: containsSignatureKey, label: texts.SIGNATURE, again: texts.SIGN_AGAIN },
  { name: 'frontID', isOf: containsUserIDKey, label: texts.FRONT, again: uiTexts.TAKE_AGAIN },
  { name: 'backID', isOf: containsUserIDKey, label: texts.BACK, again: uiTexts.TAKE_AGAIN },
] as const;

/** Shows the customer's pictures, so that the owner can check them before they are sent. */
const RemittanceValidateScreen = ({ remittance, navigation }: RemittanceScreenProps<'RemittanceValidateScreen'>) => {
  const styles = useStyles();
  const { partner, flow, inputData } = remittance;
  const groups = groupsOf(remittance);
  const goOn = () => {
    setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_CONFIRM_DETAILS });
    navigation.navigate('RemittanceConfirmDetailsScreen');
  };
  return (
    <RemittanceFrame
      heading={partner.long_name}
      subHeading={flow}
      screenName={screenNames.Remittance.RemittanceValidateScreen}
      startKey={storageKeys.TTI_START_REMITTANCE_VALIDATION}
      provider={partner.long_name}
      flow={flow}
      testID="remittance-validate"
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ZTPublicScreenHeader title={texts.LOOK_OVER} subtitle={texts.LOOK_AGAIN} customContainer={styles.labels} />
        {pictures.map(({ name, isOf, label, again }) => {
          const group = groups.find(({ key }) => isOf(key));
          const part = group?.subgroup?.find(({ key }) => isOf(key));
          const picture = group && inputData?.[group.key]?.[name];
          if (!group || !part || !picture) return null;
          return (
            <PictureBox
              key={name}
              label={label}
              picture={picture}
              words={[again, again]}
              icon={iconNames.PEN}
              onPress={() => openRemittancePart(navigation, openSubGroup(openGroup(remittance, group), part))}
              testID={`remittance-validate-${name}`}
            />
          );
        })}
      </ScrollView>
      <ScreenFoot>
        <Text style={styles.note}>{texts.CHANGE_BLURRED}</Text>
        <View style={styles.buttons}>
          <LargeButton
            label={texts.TO_DETAILS}
            onPress={() => navigation.navigate('DetailsGrouping')}
            isPlain
            buttonStyles={styles.button}
            buttonTestID="remittance-validate-back-btn"
          />
          <LargeButton
            label={appStrings.CONTINUE}
            onPress={goOn}
            buttonStyles={styles.button}
            buttonTestID="remittance-validate-continue-btn"
          />
        </View>
      </ScreenFoot>
    </RemittanceFrame>
  );
};

export default remittanceScreen(RemittanceValidateScreen);

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 24 },
  labels: { paddingBottom: 16 },
  note: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.textMid },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
}));

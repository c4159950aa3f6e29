import { ScrollView, Text, View } from 'react-native';
import { accountDetailsTexts as texts } from '@/account/accountDetailsTexts';
import { AccountInfo, VerificationInfo } from '@/account/components/AccountInfo';
import { PasswordSection } from '@/account/components/PasswordSection';
import { UPDATE_NUDGE_TYPES, UpdateNudge } from '@/account/components/UpdateNudge';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { useStoredRecord, useStoredValue } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { appVersion } from '@/platform/device/appVersion';
import { completionTexts } from '@/profile/completionTexts';
import { getProfile } from '@/profile/rules/profile';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.AccountDetails;

const MyAccountDetails = () => {
  const styles = useStyles();
  const { fmcg_account_id, fmcg_profile } = getProfile();
  const { name, customer_name, address } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const mobileNumber = String(useStoredValue(storageKeys.CONTACT_NO));
  const gstin = String(useStoredValue(storageKeys.GSTIN));
  return (
    <SimpleTemplate headerTitle={completionTexts.MY_ACCOUNT_DETAILS} showCartButton={false} screenName={screenName}>
      <ScrollView contentContainerStyle={styles.content}>
        <AccountInfo label={texts.ACCOUNT_ID} value={fmcg_account_id} />
        <AccountInfo label={texts.USERNAME} value={fmcg_profile.account?.username} />
        <AccountInfo label={appStrings.FULL_NAME_SMALL} value={customer_name} />
        <AccountInfo label={appStrings.MOBILE_NUMBER} value={mobileNumber} />
        <AccountInfo label={appStrings.STORE_NAME} value={name} />
        <AccountInfo label={appStrings.ADDRESS} value={address} />
        {isNuro() &&
          (gstin ? (
            <AccountInfo label={texts.GSTIN} value={gstin} />
          ) : (
            <VerificationInfo
              label={texts.GSTIN}
              value={appStrings.ADD}
              handleClick={() => navigate('AddGSTIN', { source: screenName })}
            />
          ))}
        {envConfig.VIEW_VERIFICATION_METHODS && <PasswordSection />}
        <View style={styles.foot}>
          <UpdateNudge type={UPDATE_NUDGE_TYPES.BASIC} screenName={screenName} />
          <Text style={styles.version}>{`${texts.APP_VERSION} ${appVersion}`}</Text>
        </View>
      </ScrollView>
    </SimpleTemplate>
  );
};

export default MyAccountDetails;

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, padding: 14 },
  version: { ...Typography.regularText, ...TextSize.note, textAlign: 'center', color: theme.textMid },
}));

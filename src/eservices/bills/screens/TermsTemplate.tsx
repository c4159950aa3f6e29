import { useMemo, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { accept_terms_and_conditions } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { isBillers, isWallets } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { serviceTerms } from '@/eservices/bills/rules/serviceTerms';
import { billTexts as texts } from '@/eservices/bills/texts';
import { WebView } from '@/platform/views/webView';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { AdhocHeader } from '@/ui/header/AdhocHeader';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.DataPrivacyActivity;
const use_case = useCases.EWalletCashIn;
/** The address of the page with the terms. The web view accepts messages only from a page with an address. */
const address = envConfig.DOCUMENTS_BASE_URL;

/** Shows the terms that a store accepts before its first bill, and before its first cash-in with each e-wallet. */
const TermsTemplate = ({ route: { params }, navigation }: ScreenProps<'TermsTemplate'>) => {
  const styles = useStyles();
  const theme = useTheme();
  const { eServiceType = '', data, wallet_id, billerCategoryName } = params;
  const provider = data?.name ?? '';
  const html = useMemo(() => serviceTerms(eServiceType, theme), [eServiceType, theme]);
  const [openedAt] = useState(Date.now);
  const [height, setHeight] = useState(0);
  const id = `${billerCategoryName || eServiceType}-terms`;

  useBackHandler({
    onPressBack: () => {
      navigation.goBack();
      Toast({ message: texts.PLEASE_ACCEPT_TERMS_MESSAGE, kind: 'note' });
    },
  });

  const handleAccept = () => {
    const ttiTimeStart = getCurrentTime();
    if (isBillers(eServiceType)) {
      keyValueStore.set(storageKeys.IS_BILLS_TERMS_ACCEPTED, 'true');
      navigation.replace('BillsPayment', { ttiTimeStart });
    }
    if (isWallets(eServiceType)) {
      keyValueStore.set(`wallet_${wallet_id}`, 'true');
      accept_terms_and_conditions({
        parameters: {
          presented_terms_and_conditions: `${provider} Cash in Point`,
          use_case,
          provider,
          current_screen_name,
          time_spent: Date.now() - openedAt,
        },
      });
      navigation.replace('EWalletTopUpScreen', { ttiTimeStart });
    }
  };
  return (
    <SimpleTemplate
      showHeader={false}
      screenName={current_screen_name}
      otherViewScreenParams={{ use_case, provider }}
      testID={id}
    >
      <AdhocHeader showBackButton ifGoBack adhocHeaderId={`${id}-back-button`} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.TERMS_AND_CONDITIONS}
        </Text>
        <Text style={styles.prompt}>{texts.TERMS_PROMPT_MESSAGE}</Text>
        <View style={styles.picture}>
          <ZTIcons icon={illustrationNames.PAPER_DOCUMENTS} />
        </View>
        <Text style={styles.heading}>{texts.LICENSE_AGREEMENT_TITLE}</Text>
        {provider ? <Text style={styles.provider}>{`${provider} ${texts.CASH_IN_POINT}`}</Text> : null}
        <View style={[styles.document, { height: height || 200 }]}>
          <WebView address={address} html={html} hears={[address]} onMessage={(text) => setHeight(Number(text) || 0)} />
        </View>
      </ScrollView>
      {height > 0 && (
        <ScreenFoot>
          <LargeButton label={texts.ACCEPT} onPress={handleAccept} buttonTestID={`${id}-read-accept`} />
        </ScreenFoot>
      )}
    </SimpleTemplate>
  );
};

export default TermsTemplate;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingBottom: 16 },
  title: { ...Typography.boldText, ...TextSize.page, paddingHorizontal: 14, color: theme.textHigh },
  prompt: { ...Typography.regularText, ...TextSize.lead, paddingHorizontal: 14, color: theme.textMid },
  picture: { alignItems: 'center', paddingVertical: 20 },
  heading: { ...Typography.boldText, ...TextSize.lead, paddingHorizontal: 14, color: theme.textHigh },
  provider: { ...Typography.regularText, ...TextSize.text, paddingHorizontal: 14, color: theme.textMid },
  document: { marginTop: 8 },
}));

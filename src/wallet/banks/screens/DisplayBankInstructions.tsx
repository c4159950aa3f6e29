import { useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { confirm_full_name, link_bank_account } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { restPaths } from '@/contract/paths/restPaths';
import type { BankCustomer } from '@/contract/records/bank';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTImage } from '@/ui/components/ZTImage';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { ConfirmName } from '@/wallet/banks/components/ConfirmName';
import { LinkBankAccountIcons } from '@/wallet/banks/components/LinkBankAccountIcons';
import { readInstructions } from '@/wallet/banks/rules/instructions';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { walletTestIds } from '@/wallet/testIds';

const current_screen_name = screenNames.DisplayBankInstructions;

/**
 * The steps for linking a bank account. A store that is new to the linking service first enters the name on the
 * account.
 */
const DisplayBankInstructions = ({ route: { params }, navigation }: ScreenProps<'DisplayBankInstructions'>) => {
  const styles = useStyles();
  const { bankInfo, customerInfo, bankAccountInfo, isPayment = false, fromTopUpOptions = false } = params;
  const { name = '', image_source } = bankInfo?.source ?? {};
  const [customer, setCustomer] = useState(customerInfo);
  const sheet = useRef<BottomSheet>(null);
  const { pending, waitFor, leave } = usePending();
  const { postData } = useRestAPIs<BankCustomer | null>();
  const { heading, steps } = readInstructions(bankInfo?.instructions);

  const openLogin = () =>
    navigation.replace('BankLoginPage', {
      bankInfo,
      bankAccountInfo,
      isPayment,
      fromTopUpOptions,
      previousScreenName: current_screen_name,
      ttiTimeStart: getCurrentTime(),
    });
  const link = () => {
    if (!customer?.customer_id) return showBottomSheetByRef(sheet);
    link_bank_account({ parameters: { bank: name, current_screen_name } });
    openLogin();
  };
  const register = (firstName: string, lastName: string) => {
    closeBottomSheetByRef(sheet);
    const parameters = { current_screen_name, firstName, lastName };
    click_button({ parameters });
    confirm_full_name({ parameters });
    waitFor(texts.CREATE_CUSTOMER, async (isAwaited) => {
      const { data, error } = await postData({
        baseURL: envConfig.PAYMENTS_API_BASE_URL,
        path: restPaths.TOKARA_WALLET.CREATE_CUSTOMER,
        data: { given_names: firstName, surname: lastName },
      });
      if (!isAwaited()) return;
      // A refusal with one of these statuses means that the store is already registered. So the owner can continue.
      const isKnown = error?.isRefusal && [200, 409].includes(Number(error.status));
      if (error && !isKnown) return Toast({ message: error.isRefusal ? error.text : texts.NOT_REGISTERED });
      setCustomer(data ?? undefined);
      openLogin();
    });
  };
  return (
    <OrderTemplate headerTitle={texts.LINK(name)} screenName={current_screen_name}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.link} aria-hidden>
          <View style={styles.logo}>
            <ZTImage source={image_source ? { uri: image_source } : null} customStyles={styles.picture} />
          </View>
          <View style={styles.dashes} />
          <LinkBankAccountIcons iconName="LINK_ICON" />
          <View style={styles.dashes} />
          <LinkBankAccountIcons iconName="BANK" />
        </View>
        <Text style={styles.heading} accessibilityRole="header">
          {heading}
        </Text>
        {steps.map(({ number, text }, index) => (
          <View key={number} style={styles.step}>
            <View style={styles.marks}>
              <LinkBankAccountIcons iconName="STEP" stepNumber={number} />
              {index < steps.length - 1 && <LinkBankAccountIcons iconName="STEP_LINE" />}
            </View>
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </ScrollView>
      <ScreenFoot>
        <Text style={styles.caption}>{texts.SECURE_LOGIN(name)}</Text>
        <LargeButton label={texts.LINK_ACCOUNT} onPress={link} buttonTestID={walletTestIds.BUTTONS.XENDIT_LINK_BANK} />
      </ScreenFoot>
      <ConfirmName
        sheetRef={sheet}
        handleConfirmName={register}
        handlePopUpClose={() => closeBottomSheetByRef(sheet)}
      />
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </OrderTemplate>
  );
};

export default DisplayBankInstructions;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingVertical: 24, paddingHorizontal: 20 },
  link: { ...Containers.rowCenterCenter, gap: 12 },
  logo: {
    ...Containers.columnCenterCenter,
    width: 72,
    height: 72,
    borderRadius: 36,
    overflow: 'hidden',
    backgroundColor: theme.colorBGTextHigh,
  },
  picture: { width: 72, height: 72 },
  dashes: { width: 24, borderTopWidth: 3, borderStyle: 'dashed', borderColor: theme.borderPrimary },
  heading: {
    ...Typography.boldText,
    ...TextSize.title,
    marginTop: 24,
    marginBottom: 20,
    textAlign: 'center',
    color: theme.textHigh,
  },
  step: { flexDirection: 'row', gap: 16 },
  marks: { alignItems: 'center' },
  text: {
    ...Typography.regularText,
    flex: 1,
    paddingTop: 5,
    paddingBottom: 20,
    fontSize: 14,
    lineHeight: 22,
    color: theme.textHigh,
  },
  caption: { ...Typography.regularText, fontSize: 13, lineHeight: 20, textAlign: 'center', color: theme.textMid },
}));

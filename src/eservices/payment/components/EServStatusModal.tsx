import { Text, View } from 'react-native';
import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { getCurrentTime } from '@/analytics/timing';
import { PesoText } from '@/catalog/components/price/PesoText';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { ServiceOutcome, SummaryRow } from '@/contract/records/eServicePayment';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { Numeric } from '@/contract/records/values';
import { eServiceTypes } from '@/contract/settings';
import { appStrings } from '@/core/appStrings';
import { invokeDialer } from '@/core/invokeDialer';
import { envConfig } from '@/core/settings/envConfig';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { isPartnerSmartPadala } from '@/eservices/remittance/rules/formData';
import { isSent } from '@/eservices/remittance/rules/groups';
import { sentRows } from '@/eservices/remittance/rules/summaries';
import { getScreenName } from '@/eservices/rules/processing';
import { getRemittanceStatusTexts } from '@/eservices/rules/summaries';
import { useResultInFront } from '@/services/payments/useResultInFront';
import { TextLink, TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const reportLeft = (popup_name: string, current_screen_name: string, popup_button_type: string) => {
  const timestamp = String(Math.floor(getCurrentTime()));
  const parameters = { popup_name, timestamp, current_screen_name, popup_button_type };
  click_popup_button({ parameters });
  close_popup({ parameters });
};

interface RemittanceStatusModalProps {
  isSuccessful?: boolean;
  screenName: string;
  errorTitle?: string;
  errorMessage?: string;
  /** The message after a success. */
  message?: string;
  /** The cash that the owner collects or hands over now. */
  cash?: { words: string; sum: Numeric };
  info?: readonly SummaryRow[];
  onPrimaryClicked: () => void;
  /** Leads back to the entered details. */
  onChangeClicked?: () => void;
  partnerId?: number;
  hotline?: string;
  /** True if the owner has confirmed the payment, but its result isn't known yet. */
  isFromRiskAuth?: boolean;
  /** True if the service has no record of this remittance yet. */
  isMissing?: boolean;
}

export const RemittanceStatusModal = ({
  isSuccessful = false,
  screenName,
  errorTitle,
  errorMessage,
  message,
  cash,
  info = [],
  onPrimaryClicked,
  onChangeClicked,
  partnerId,
  hotline,
  isFromRiskAuth = false,
  isMissing = false,
}: RemittanceStatusModalProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const failed =
    isFromRiskAuth || isMissing
      ? { icon: iconNames.CLOCK, color: theme.warningBase }
      : { icon: iconNames.CIRCLE_XMARK, color: theme.negativeDark };
  const { icon, color } = isSuccessful ? { icon: iconNames.CIRCLE_CHECK, color: theme.positiveBase } : failed;
  const takesAWhile = isSuccessful && isPartnerSmartPadala(partnerId);
  const leave = () => {
    const name = isSuccessful ? popUpNames.RemittanceSuccessModal : popUpNames.RemittanceErrorModal;
    reportLeft(name, screenName, ButtonNames.PRIMARY);
    onPrimaryClicked();
  };
  const canChange = !isSuccessful && !isFromRiskAuth;
  return (
    <Dialog
      isDark
      isVisible
      onCloseModal={null}
      // The back button leads to the entered details, if they can still be changed.
      onRequestClose={(canChange && onChangeClicked) || leave}
      picture={
        <>
          <TouchableOpacity
            style={styles.close}
            onPress={leave}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel={appStrings.CLOSE}
          >
            <FAIcon icon={iconNames.XMARK} size={20} color={theme.textMid} />
          </TouchableOpacity>
          <FAIcon icon={icon} size={72} color={color} />
        </>
      }
      title={errorTitle || (isSuccessful ? texts.PROCESSED : envConfig.DEFAULT_ERROR_TITLE)}
      message={isSuccessful ? message : errorMessage || texts.REMITTANCE_FAILED}
      primary={{ label: texts.TO_SERVICES, onPress: leave, buttonTestID: 'remittance-status-btn' }}
      secondary={{
        // A missing remittance may still reach the service. So the button doesn't suggest new details, because the
        // service could then send the money twice.
        label: isMissing ? appStrings.TRY_AGAIN : texts.CHANGE_DETAILS,
        onPress: onChangeClicked,
        isVisible: canChange,
        buttonTestID: 'remittance-status-change-btn',
      }}
      testID="remittance-status"
    >
      {cash && toNumber(cash.sum) > 0 && (
        <View style={styles.cash}>
          <Text style={styles.cashWords}>{cash.words}</Text>
          <PesoText amount={getFormattedPesos(cash.sum)} style={styles.sum} centavosStyle={styles.centavos} />
        </View>
      )}
      {info.map(({ header, message: value }) => (
        <View key={header} style={styles.row}>
          <Text style={styles.name}>{header}</Text>
          <Text style={styles.value} numberOfLines={4} adjustsFontSizeToFit {...getFullStoryClass()}>
            {value}
          </Text>
        </View>
      ))}
      {takesAWhile && <Text style={styles.text}>{texts.ARRIVES_LATER}</Text>}
      {hotline ? (
        <TextLink style={styles.hotline} accessibilityRole="link" onPress={() => invokeDialer(hotline)}>
          {hotline}
        </TextLink>
      ) : null}
    </Dialog>
  );
};

interface LedraPaymentStatusModalProps {
  isSuccessful?: boolean | string;
  message: string;
  title?: string;
  onPrimaryClicked: (isSuccessful?: boolean | string) => void;
  buttonText?: string;
  screenName?: string;
}

export const LedraPaymentStatusModal = ({
  isSuccessful = false,
  message,
  title,
  onPrimaryClicked,
  buttonText,
  screenName = '',
}: LedraPaymentStatusModalProps) => {
  const { transactionSuccess, transactionError } = useTheme();
  const leave = () => {
    reportLeft(isSuccessful ? 'LedraPaymentSuccessModal' : 'LedraPaymentErrorModal', screenName, 'Primary');
    onPrimaryClicked(isSuccessful);
  };
  return (
    <Dialog
      isDark
      isVisible
      onCloseModal={null}
      onRequestClose={leave}
      picture={
        <FAIcon
          icon={isSuccessful ? iconNames.CIRCLE_CHECK : iconNames.CIRCLE_XMARK}
          size={72}
          color={isSuccessful ? transactionSuccess : transactionError}
        />
      }
      title={title || (isSuccessful ? texts.PAID : envConfig.DEFAULT_ERROR_TITLE)}
      message={message}
      primary={{
        label: buttonText || appStrings.GO_BACK_SMALL,
        onPress: leave,
        buttonTestID: 'ledra-payment-status-btn',
      }}
      testID="ledra-payment-status"
    />
  );
};

interface EServStatusModalProps {
  eServiceType: string;
  statusInfo?: ServiceOutcome;
  selectedLoadData?: PaymentInProgress;
  onPrimaryClicked: () => void;
  /** Lets the owner change the details of a refused remittance. */
  onChangeClicked?: () => void;
}

/** Shows how a payment ended, in a dialog over the screen that sent it. */
export const EServStatusModal = ({
  eServiceType,
  statusInfo = {},
  selectedLoadData,
  onPrimaryClicked,
  onChangeClicked,
}: EServStatusModalProps) => {
  const { isSuccessful, errorTitle, errorMessage, message = '', hotline, isFromRiskAuth, status } = statusInfo;
  useResultInFront(statusInfo.client_id);
  const shared = { isSuccessful, screenName: getScreenName(eServiceType) ?? '', onPrimaryClicked };
  if (eServiceType === eServiceTypes.DB_LEDRA) {
    return <LedraPaymentStatusModal {...shared} title={errorTitle} message={message} />;
  }
  if (eServiceType !== eServiceTypes.DB_FINANCE) return null;
  const sent = selectedLoadData?.selectedMerchant ?? {};
  const { partner, flow } = sent;
  const isSending = isSent({ flow });
  const isNamed = status || statusInfo.isEarlier;
  const people = isNamed && partner && flow && isSending ? sentRows({ ...sent, partner, flow }) : [];
  return (
    <RemittanceStatusModal
      {...shared}
      errorTitle={errorTitle}
      errorMessage={errorMessage}
      message={message}
      hotline={hotline}
      isFromRiskAuth={isFromRiskAuth}
      isMissing={statusInfo.isMissing}
      onChangeClicked={onChangeClicked}
      cash={
        isSending
          ? { words: texts.COLLECT, sum: status ? (sent.processingFeeData?.total ?? 0) : 0 }
          : { words: texts.HAND_OVER, sum: statusInfo.amount ?? 0 }
      }
      partnerId={partner?.id}
      // If `people` has rows, they already show the customer's mobile number, so leave it out of the other rows.
      info={[
        ...people,
        ...(status ? getRemittanceStatusTexts({ ...statusInfo, ...(people.length && { mobileNumber: '' }) }) : []),
      ]}
    />
  );
};

const useStyles = createStyles((theme) => ({
  close: { alignSelf: 'flex-end', marginTop: -8 },
  cash: {
    width: '100%',
    alignItems: 'center',
    marginTop: 12,
    marginBottom: 4,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  cashWords: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  sum: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  centavos: { fontSize: 16 },
  row: { ...Containers.rowBetweenStart, gap: 12, width: '100%', marginTop: 8 },
  name: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.text, maxWidth: '64%', textAlign: 'right', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, marginTop: 8, color: theme.textMid },
  hotline: {
    ...Typography.semiBoldText,
    ...TextSize.lead,
    marginTop: 8,
    textDecorationLine: 'underline',
    color: theme.primaryBase,
  },
}));

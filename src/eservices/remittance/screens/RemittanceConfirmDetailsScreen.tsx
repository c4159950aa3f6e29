import { ScrollView, Text, View } from 'react-native';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { paymentTexts } from '@/checkout/paymentTexts';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { Group } from '@/eservices/remittance/components/Group';
import { openRemittancePart } from '@/eservices/remittance/components/openRemittancePart';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { useConfirm } from '@/eservices/remittance/components/useConfirm';
import { useProcessingFee } from '@/eservices/remittance/requests/useProcessingFee';
import { isSent, openGroup } from '@/eservices/remittance/rules/groups';
import { feeRows, formatInputData } from '@/eservices/remittance/rules/summaries';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTImage } from '@/ui/components/ZTImage';
import { ListHeading } from '@/ui/lists/ListHeading';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { lineLimit } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows all entries and the total, before any money moves. */
const RemittanceConfirmDetailsScreen = ({
  remittance,
  navigation,
}: RemittanceScreenProps<'RemittanceConfirmDetailsScreen'>) => {
  const styles = useStyles();
  const { partner, flow, receiveCode } = remittance;
  const fee = useProcessingFee(remittance);
  const { confirm, isPending } = useConfirm(remittance, fee?.data, navigation);
  const isSending = isSent(remittance);
  return (
    <RemittanceFrame
      heading={texts.CHECK_DETAILS}
      subHeading={flow}
      screenName={screenNames.Remittance.ConfirmDetailsActivity}
      startKey={storageKeys.TTI_START_REMITTANCE_CONFIRM_DETAILS}
      provider={partner.long_name}
      flow={flow}
      testID="remittance-confirm"
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.partner}>
          <ZTImage source={{ uri: partner.logo_url }} customStyles={styles.logo} resizeMode="contain" />
          <Text style={styles.name} numberOfLines={lineLimit(2)}>
            {partner.long_name}
          </Text>
        </View>
        <ListHeading title={appStrings.TRANSACTION_DETAILS} />
        <View style={styles.block}>
          {!isSending && receiveCode ? (
            <Group
              title={texts.CODE}
              description={receiveCode}
              isMasked
              onPress={() => navigation.navigate('ReceiveCodeScreen')}
              testID="remittance-confirm-code"
            />
          ) : null}
          {formatInputData(remittance).map((group) => (
            <Group
              key={group.key}
              title={group.title}
              description={group.description}
              isMasked
              onPress={() => openRemittancePart(navigation, openGroup(remittance, group))}
              testID={`remittance-confirm-${group.key}`}
            />
          ))}
        </View>
        {isSending && <ListHeading title={texts.PAYMENT_SUMMARY} />}
        {fee && (
          <View style={styles.block}>
            <LoadedView
              loaded={fee}
              failedText={fee.refusal ?? texts.FEE_NOT_LOADED}
              skeleton={<RowsLoader count={3} height={18} gap={8} />}
            >
              {(data) =>
                feeRows(data).map(({ header, message }) => (
                  <KeyValueText key={header} keyText={header} valueText={message} />
                ))
              }
            </LoadedView>
          </View>
        )}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={
            fee?.data
              ? paymentTexts.PAY_SUM(getFormattedPesos(fee.data.total))
              : isSending
                ? appStrings.PAY
                : texts.PAY_OUT
          }
          onPress={confirm}
          isDisabled={isSending && !fee?.data}
          isLoading={isPending || fee?.status === 'loading' || fee?.isReloading}
          buttonTestID="remittance-confirm-btn"
        />
      </ScreenFoot>
    </RemittanceFrame>
  );
};

export default remittanceScreen(RemittanceConfirmDetailsScreen);

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  block: { paddingHorizontal: 14 },
  partner: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 4, paddingHorizontal: 14 },
  logo: { width: 60, height: 60, borderRadius: 12, backgroundColor: theme.colorBGTextHigh },
  name: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 21, color: theme.textHigh },
}));

import { ScrollView, Text, View } from 'react-native';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { BlockTitle } from '@/eservices/remittance/components/BlockTitle';
import { Group } from '@/eservices/remittance/components/lists/Group';
import { openPart } from '@/eservices/remittance/components/openPart';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { SumLine } from '@/eservices/remittance/components/SumLine';
import { useConfirm } from '@/eservices/remittance/components/useConfirm';
import { useProcessingFee } from '@/eservices/remittance/requests/useProcessingFee';
import { isSent, openGroup } from '@/eservices/remittance/rules/groups';
import { formatInputData } from '@/eservices/remittance/rules/summaries';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { LargeButton } from '@/ui/components/LargeButton';
import { LoadedView } from '@/ui/components/LoadedView';
import { ZTImage } from '@/ui/components/ZTImage';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** All that was entered and what it comes to, before any money moves. */
const RemittanceConfirmDetailsScreen = ({
  remittance,
  navigation,
}: RemittanceScreenProps<'RemittanceConfirmDetailsScreen'>) => {
  const styles = useStyles();
  const { partner, flow } = remittance;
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
          <Text style={styles.name} numberOfLines={2}>
            {partner.long_name}
          </Text>
        </View>
        <BlockTitle text={appStrings.TRANSACTION_DETAILS} />
        {formatInputData(remittance).map((group) => (
          <Group
            key={group.key}
            title={group.title}
            description={group.description}
            isMasked
            onPress={() => openPart(navigation, openGroup(remittance, group))}
            testID={`remittance-confirm-${group.key}`}
          />
        ))}
        {isSending && <BlockTitle text={texts.PAYMENT_SUMMARY} />}
        {fee && (
          <LoadedView
            loaded={fee}
            failedText={texts.FEE_NOT_LOADED}
            skeleton={<RowsLoader count={3} height={18} gap={8} />}
          >
            {({ amount, processingFee }) => (
              <>
                <SumLine label={texts.AMOUNT_TO} amount={amount} />
                <SumLine label={texts.PROCESSING_FEE} amount={processingFee} />
                <SumLine label={texts.SMS_FEE} amount={toNumber(partner.sms_charges)} />
              </>
            )}
          </LoadedView>
        )}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={fee?.data ? texts.PAY(getFormattedPesos(fee.data.total)) : isSending ? appStrings.PAY : texts.PAY_OUT}
          onPress={confirm}
          isDisabled={isSending && !fee?.data}
          isLoading={isPending || fee?.status === 'loading'}
          buttonTestID="remittance-confirm-btn"
        />
      </ScreenFoot>
    </RemittanceFrame>
  );
};

export default remittanceScreen(RemittanceConfirmDetailsScreen);

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 24 },
  partner: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 4 },
  logo: { width: 60, height: 60, borderRadius: 12, backgroundColor: theme.colorBGTextHigh },
  name: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 21, color: theme.textHigh },
}));

import { useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button, close_popup, view_popup } from '@/analytics/events/popups';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CollectionDate, CollectionDates, PendingTopUp } from '@/contract/records/topUp';
import { QRTypes } from '@/contract/scanner';
import { CHARGING_TYPES, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { formatDate, toMonthDay } from '@/core/values/dates';
import { tellFailure } from '@/services/requests/tellFailure';
import { useAsk } from '@/services/requests/useAsk';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { type ChosenDate, CollectionDateOptionsSheet } from '@/wallet/rider/components/CollectionDateOptionsSheet';
import { HeldRequest } from '@/wallet/rider/components/HeldRequest';
import { cancelRiderTopUp, getRiderTopUp, getScheduledCollectionDates } from '@/wallet/rider/requests/riderTopUps';
import { getGroupedDateOptions } from '@/wallet/rider/rules/collectionDates';
import { findDay, isTooLate } from '@/wallet/rider/rules/dateGroups';
import { withTerms } from '@/wallet/rider/rules/riderAmount';
import { getRechargeTypeById } from '@/wallet/rules/rechargeTypes';
import { topupListSlice } from '@/wallet/state/topupListSlice';
import { walletTestIds } from '@/wallet/testIds';
import { InstructionWithBubble } from '@/wallet/topUp/components/InstructionWithBubble';
import { StatusModal } from '@/wallet/topUp/components/StatusModal';
import { TextAccordion } from '@/wallet/topUp/components/TextAccordion';
import { getSteps } from '@/wallet/topUp/rules/steps';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.TopupTokaraActivity;
const ids = walletTestIds.SHIPPER_TOPUP;
const { MODAL_ERROR_MESSAGES, UNPLANNED_TOPUP_STATUS, CANCEL_TOPUP_REQUEST } = UNPLANNED_TOPUP;
const datesPopup = { popup_name: popUpNames.TKSelectCollectionDate, current_screen_name: screenName };

/** Explains a top-up with a rider. The owner chooses a day, or scans the QR code of a rider in the store. */
const TopUpInstructionsNew = ({ route: { params }, navigation }: ScreenProps<'TopUpInstructionsNew'>) => {
  const styles = useStyles();
  const rechargeTypes = useSelector(topupListSlice.selectors.rechargeTypes);
  const sheet = useRef<BottomSheet>(null);
  const { pending, ask, leave } = useAsk();
  const { pending: cancelling, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const [dates, setDates] = useState<CollectionDates>();
  /** Counts how often the dates were shown. Each time, a new sheet is made, because its height depends on the dates. */
  const [timesShown, setTimesShown] = useState(0);
  const [areDatesMissing, setDatesMissing] = useState(false);
  const chosen = useRef<ChosenDate>(undefined);
  /** The earlier request for the chosen day. */
  const [held, setHeld] = useState<PendingTopUp>();

  const { typeAOptions, typeBOptions } = getGroupedDateOptions(dates?.visit_dates ?? []);
  const showDates = (answer: CollectionDates) => {
    setDates(answer);
    const { typeAOptions: withGoods, typeBOptions: withoutGoods } = getGroupedDateOptions(answer.visit_dates ?? []);
    if (!withGoods && (answer.is_blocked || !withoutGoods)) return setDatesMissing(true);
    setTimesShown((before) => before + 1);
    view_popup({ parameters: datesPopup });
    callTTIEvent({
      current_screen_name: screenName,
      merchantId: '',
      componentName: ttiComponentNames.MY_TOKARA.tokaraTopUpKayShipperDatesBottomSheet,
      previousScreenName: ttiComponentNames.MY_TOKARA.tokaraTopUpKayShipper,
      startTime: params.ttiTimeStart,
      startTimeToInteractionKey: storageKeys.TTI_START_SHOW_SHIPPER_TOPUP_DATES,
    });
  };

  const openResult = (request: PendingTopUp, transactionStatus: string) =>
    navigation.navigate('TopUpTransactionStatusScreen', {
      data: request,
      transactionStatus,
      startTime: getCurrentTime(),
      isNewFlow: true,
      testIdPrefix: ids.PREFIX + (request.has_scheduled_delivery === false ? ids.TYPEB : ids.TYPEA),
    });

  const entryOf = (date?: ChosenDate) => findDay(dates?.visit_dates, date);
  const typeOf = ({ has_scheduled_delivery }: Partial<CollectionDate>) =>
    has_scheduled_delivery ? TOPUP_RECHARGE_TYPE.SHIPPER_TOP_UP_WITHOUT_FEE : TOPUP_RECHARGE_TYPE.SHIPPER_TOP_UP;

  const openAmount = (recentTopUpRequest?: PendingTopUp) => {
    const { id = '', chargeType = CHARGING_TYPES.FREE } = chosen.current ?? {};
    if (recentTopUpRequest && isTooLate(id, dates?.cutoff_time)) {
      return openResult(recentTopUpRequest, UNPLANNED_TOPUP_STATUS.FAILED_UPDATE);
    }
    const entry = entryOf(chosen.current);
    const type = getRechargeTypeById(typeOf(entry), rechargeTypes);
    navigation.navigate('TopUpAmountInputNew', {
      date: formatDate(id),
      rechargeType: { ...withTerms(type, entry), id: typeOf(entry) },
      recentTopUpRequest,
      chargingType: chargeType,
      has_scheduled_delivery: entry.has_scheduled_delivery ?? false,
      startTime: getCurrentTime(),
    });
  };

  const onConfirmClicked = (date: ChosenDate) => {
    sheet.current?.close();
    chosen.current = date;
    const { recent_topup_request = [], ...terms } = entryOf(date);
    close_popup({ parameters: datesPopup });
    click_button({
      parameters: {
        'Button Name': ButtonNames.CONFIRM,
        recharge_type: typeOf(terms),
        current_screen_name: screenName,
      },
    });
    const last = recent_topup_request.at(-1);
    if (!last) return openAmount();
    setHeld({ requested_delivery_date: date.id, ...last, ...terms });
  };

  const onChangeTopUpAmount = (request: PendingTopUp) => {
    setHeld(undefined);
    ask(
      UNPLANNED_TOPUP.FETCH_TOPUP_REQUEST_MESSAGE,
      () => getRiderTopUp(request.id, request),
      (details) => {
        const known = { ...request, ...details };
        if (known.has_assigned_shipper) openResult(known, UNPLANNED_TOPUP_STATUS.FAILED_UPDATE);
        else openAmount(known);
      },
    );
  };
  const onConfirmCancelTopUpRequest = (request: PendingTopUp) => {
    setHeld(undefined);
    waitFor(CANCEL_TOPUP_REQUEST.loading, () =>
      cancelRiderTopUp(request).then((status) => tellInFront(() => openResult(request, status)), tellFailure),
    );
  };

  const onSecondaryButtonPress = () => {
    click_button({
      parameters: { 'Button Name': ButtonNames.REQUEST_SHIPPER_TOP_UP, current_screen_name: screenName },
    });
    navigation.navigate('UniversalScannerStack', {
      screen: 'ScanQRCode',
      params: { startTime: getCurrentTime(), qrUseCase: QRTypes.SHIPPER_TOPUP, isShipperTopUpNewFlow: true },
    });
  };

  const steps = getSteps(params.selectedTopUp);
  const { UNAVAILABLE_DATES } = MODAL_ERROR_MESSAGES;
  const isNoteShown = dates?.is_blocked && dates.unblocked_on;
  return (
    <SimpleTemplate headerTitle={texts.CASH_FROM_RIDER} screenName={screenName} showCartButton={false}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.HOW_IT_GOES}
        </Text>
        {steps.length
          ? steps.map((step, index) => (
              <InstructionWithBubble
                key={step}
                number={index + 1}
                normalText={step}
                noLine={index === steps.length - 1}
              />
            ))
          : UNPLANNED_TOPUP.TOPUP_INSTRUCTIONS.map((step, index) => (
              <InstructionWithBubble key={step.normalText} number={index + 1} {...step} />
            ))}
        <Text style={styles.title} accessibilityRole="header">
          {texts.IF_RIDER_IS_HERE}
        </Text>
        <TextAccordion data={UNPLANNED_TOPUP.TOPUP_INSTRUCTIONS_PARAGRAPHS_NEW} />
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.CHOOSE_DAY}
          onPress={() => ask(UNPLANNED_TOPUP.DEFAULT_DATABASE_FETCH_MESSAGE, getScheduledCollectionDates, showDates)}
          buttonTestID={ids.REQUEST_BUTTON}
        />
        <LargeButton
          isPlain
          label={texts.RIDER_IS_HERE}
          onPress={onSecondaryButtonPress}
          buttonTestID={ids.ADHOC_BUTTON}
        />
      </ScreenFoot>
      {dates && timesShown ? (
        <CollectionDateOptionsSheet
          key={timesShown}
          ref={sheet}
          datesList={dates.visit_dates ?? []}
          extraData={{
            is_blocked: dates.is_blocked,
            unblocked_on: dates.unblocked_on,
            cut_off_time: dates.cutoff_time,
            typeAOption: typeAOptions?.[0],
            typeBOption: typeBOptions?.[0],
          }}
          onConfirmClicked={onConfirmClicked}
          screenName={screenName}
        />
      ) : null}
      {areDatesMissing ? (
        <StatusModal
          iconName={illustrationNames.INTERACT_SHIPPER}
          title={UNAVAILABLE_DATES.title}
          message={UNAVAILABLE_DATES.subtitle}
          note={isNoteShown ? UNAVAILABLE_DATES.note : ''}
          subNote={isNoteShown ? UNAVAILABLE_DATES.subNote.replace('{date}', toMonthDay(dates.unblocked_on)) : ''}
          primaryButtonText={appStrings.OK}
          handlePrimaryButton={() => setDatesMissing(false)}
          handleCloseButton={() => setDatesMissing(false)}
          showSecondaryButton={false}
          testID="unavailable-dates-modal"
        />
      ) : null}
      {held ? (
        <HeldRequest
          request={held}
          onChange={() => onChangeTopUpAmount(held)}
          onCancel={() => onConfirmCancelTopUpRequest(held)}
          onClose={() => setHeld(undefined)}
        />
      ) : null}
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
      <LoadingModal show={cancelling !== ''} message={cancelling} />
    </SimpleTemplate>
  );
};

export default TopUpInstructionsNew;

const useStyles = createStyles((theme) => ({
  page: { paddingHorizontal: 14, paddingTop: 8, paddingBottom: 24 },
  title: { ...Typography.boldText, ...TextSize.lead, marginTop: 8, marginBottom: 12, color: theme.textHigh },
}));

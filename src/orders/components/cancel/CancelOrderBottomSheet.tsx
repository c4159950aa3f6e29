import { type Ref, useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CancellationReason } from '@/contract/records/order';
import { cancelTexts as texts } from '@/orders/cancelTexts';
import { GET_CANCELLATION_REASONS } from '@/orders/requests/orderDocuments';
import { useLoaded } from '@/services/requests/useLoaded';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { modalTestIds } from '@/ui/modals/modalTestIds';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ReasonsList } from './ReasonsList';

interface CancelOrderBottomSheetProps {
  ref: Ref<BottomSheet>;
  merchantId?: string;
  /** Runs after a press on one of the two buttons. There is no `reason` if the owner keeps the order. */
  onProceed: (reason?: CancellationReason) => void;
  /** The test ids in the sheet start with this. */
  modalID?: string;
}

const startTimeToInteractionKey = storageKeys.TTI_START_CANCELLATION_REASONS_POPUP;
const ids = modalTestIds.CANCEL_ORDER;

/** Runs `onOpen` each time the sheet opens, because the sheet then mounts its content again. */
const Opening = ({ onOpen }: { onOpen: () => void }) => {
  useEffect(onOpen, []);
  return null;
};

/** Asks why the owner wants to cancel an order. The chosen reason stays when the sheet closes. */
export const CancelOrderBottomSheet = ({
  ref,
  merchantId = '',
  onProceed,
  modalID = '',
}: CancelOrderBottomSheetProps) => {
  const styles = useStyles();
  const [isWanted, setWanted] = useState(false);
  const [chosen, setChosen] = useState<CancellationReason>();
  const loaded = useLoaded<{ response?: CancellationReason[] | null }>(
    { query: GET_CANCELLATION_REASONS, location: 'GET_CANCELLATION_REASONS' },
    isWanted && { merchantId },
  );
  const reasons = loaded.data?.response ?? [];
  useViewComponentTTI({
    predicate: reasons.length > 0,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey,
    componentName: ttiComponentNames.ORDER_CANCELLATION.cancellationReasonsPopup,
  });
  const ask = () => {
    if (!isWanted) setTTIStartTime({ key: startTimeToInteractionKey });
    setWanted(true);
    if (isWanted && !reasons.length) loaded.reload();
  };
  const isComing = !reasons.length && (loaded.status === 'loading' || loaded.isReloading);
  return (
    <ZTBottomSheet isBare ref={ref} maxHeight={472}>
      <Opening onOpen={ask} />
      <View style={styles.content}>
        <Text style={styles.title} {...getID(modalID + ids.HEADER_TXT)}>
          {texts.ANO_ANG_DAHILAN_NG_PAG_CANCEL}
        </Text>
        <View style={styles.reasons}>
          {isComing && <ZTLoader />}
          {!isComing && !reasons.length && <LoadFailed isSmall text={texts.REASONS_NOT_LOADED} onTryAgain={ask} />}
          {reasons.length > 0 && (
            <ReasonsList reasons={reasons} chosenId={chosen?.id} onCheckedChanged={setChosen} testID={modalID} />
          )}
        </View>
      </View>
      <ScreenFoot isLined>
        {reasons.length > 0 && (
          <LargeButton
            label={texts.CANCEL_MY_ORDER_SMALL}
            onPress={() => chosen && onProceed(chosen)}
            buttonTestID={modalID + ids.CANCEL_BTN}
          />
        )}
        <LargeButton
          isPlain
          label={texts.KEEP_MY_ORDER}
          onPress={() => onProceed()}
          buttonTestID={modalID + ids.GO_BACK_BTN}
        />
      </ScreenFoot>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { flex: 1, paddingTop: 24, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, marginBottom: 8, color: theme.textHigh },
  reasons: { flex: 1 },
}));

import { useEffect } from 'react';
import { view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch } from '@/core/state/store';
import { emitOrderTrackAccountOrderDetailsScreen } from '@/orders/rules/orderTrackingEmitters';
import { clearOnboardModal } from '@/orders/state/onBoardingModalSlice';
import { ZTModal } from '@/ui/modals/ZTModal';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderStagesEducationModalCarousel } from './OrderStagesEducationModalCarousel';

/** Explains what each state of an order means. It is open as long as it is mounted. */
export const OrderStagesEducation = ({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  useEffect(() => {
    const parameters = { popup_name: popUpNames.OrderTrackOrderStatuses, current_screen_name: screenName };
    view_popup({ parameters });
    keyValueStore.set(storageKeys.ORDER_TRACK_ORDER_STATUSES, 'true');
    return emitOrderTrackAccountOrderDetailsScreen;
  }, []);
  return (
    <ZTModal
      hasContainer
      onCloseModal={null}
      onRequestClose={() => dispatch(clearOnboardModal())}
      containerStyles={styles.card}
    >
      <OrderStagesEducationModalCarousel screenName={screenName} />
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    width: '80%',
    height: '70%',
    marginHorizontal: 0,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
}));

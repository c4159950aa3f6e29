import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { ZTDealsEnded } from '@/ui/illustrations/ZTDealsEnded';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';

interface SevenAmDealsEndedModalProps {
  visible?: boolean;
  setSevenAmDealsEndedModalVisible?: (isVisible: boolean) => void;
}

/**
 * Says that the morning's deals are over. The home screen opens when the owner presses the button or leaves the app.
 */
export const SevenAmDealsEndedModal = ({
  visible = false,
  setSevenAmDealsEndedModalVisible,
}: SevenAmDealsEndedModalProps) => {
  const leave = () => {
    setSevenAmDealsEndedModalVisible?.(false);
    navigate('Products', { screen: 'ProductHome' });
  };
  const leaveWithApp = useEffectEvent(leave);
  useEffect(() => {
    if (!visible) return;
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'background') leaveWithApp();
    });
    return () => changes.remove();
  }, [visible]);

  if (!visible) return null;
  return (
    <Dialog
      onCloseModal={null}
      onRequestClose={leave}
      width={312}
      picture={<ZTDealsEnded />}
      title={modalTexts.DEAL_ENDED_MODAL_TITLE}
      message={modalTexts.DEAL_ENDED_MODAL_SUBTITLE}
      primary={{ label: appStrings.BACK_TO_HOME, onPress: leave }}
    />
  );
};

import { type ReactNode, useEffect, useRef } from 'react';
import { view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';

interface DiscoverBottomSheetProps {
  visible: boolean;
  /** Runs after a press outside the sheet, if `canClose` is set. */
  onClose?: () => void;
  canClose?: boolean;
  /** Runs when the sheet has left the screen. */
  onClosed?: () => void;
  sheetHeight?: number;
  screenName?: string;
  mpId?: string;
  children?: ReactNode;
}

/** A sheet with a question. A press outside the sheet closes it only if `canClose` is set. */
export const DiscoverBottomSheet = ({
  visible,
  onClose,
  canClose = false,
  onClosed,
  sheetHeight = 550,
  screenName = '',
  mpId = '',
  children,
}: DiscoverBottomSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  const wasShown = useRef(false);
  useEffect(() => {
    if (visible) {
      const parameters = { popup_name: popUpNames.atcUptrade, use_case: mpId, current_screen_name: screenName };
      view_popup({ parameters });
      showBottomSheetByRef(sheet);
    } else if (wasShown.current) closeBottomSheetByRef(sheet);
    wasShown.current = visible;
  }, [visible]);
  return (
    <ZTBottomSheet
      isBare
      ref={sheet}
      maxHeight={sheetHeight}
      onBackgroundClose={canClose && onClose ? onClose : null}
      onVisibilityUpdateCallback={onClosed}
    >
      {children}
    </ZTBottomSheet>
  );
};

import type { ReactNode, RefObject } from 'react';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ConfirmSheetContent } from '@/ui/overlays/ConfirmSheetContent';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ConfirmSaleSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  height: number;
  title: string;
  /** Draws what is sold, to whom and for how much. */
  renderContent: () => ReactNode;
  /** Draws a text above the buttons. */
  renderCaption?: () => ReactNode;
  confirm: string;
  onConfirm?: () => void;
  edit: string;
  onEdit?: () => void;
  /** Runs when the owner presses the cross, or outside the sheet. It has to close the sheet. */
  onClose: () => void;
  testID: string;
}

/** Shows a sale to the owner once more before it is paid. */
export const ConfirmSaleSheet = ({
  sheetRef,
  height,
  title,
  renderContent,
  renderCaption,
  confirm,
  onConfirm,
  edit,
  onEdit,
  onClose,
  testID,
}: ConfirmSaleSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={height} onBackgroundClose={onClose}>
      <ConfirmSheetContent
        showXMark
        onXMarkPress={onClose}
        headerText={title}
        headerStyle={styles.title}
        renderContent={renderContent}
        renderButtonCaptionText={renderCaption}
        primaryButtonText={confirm}
        onPrimaryButtonPress={onConfirm}
        secondaryButtonText={edit}
        onSecondaryButtonPress={onEdit}
        buttonsContainerStyle={styles.buttons}
        maxSnap={height}
        marginBottom={12}
        confirmSheetId={testID}
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 24, textAlign: 'center', color: theme.textHigh },
  buttons: { flexGrow: 0, paddingHorizontal: 14 },
}));

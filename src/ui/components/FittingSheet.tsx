import { type ReactNode, type RefObject, useState } from 'react';
import { ScrollView, Text, useWindowDimensions } from 'react-native';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface FittingSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  title: string;
  text?: string;
  children: ReactNode;
  onClose?: () => void;
  testID: string;
}

/** A sheet as high as its content, but at most 85% of the window. */
export const FittingSheet = ({
  sheetRef,
  title,
  text,
  children,
  onClose = () => closeBottomSheetByRef(sheetRef),
  testID,
}: FittingSheetProps) => {
  const styles = useStyles();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(360);
  const fit = (_: number, needed: number) => {
    const fitting = Math.min(needed, window.height * 0.85);
    setHeight(fitting);
    sheetRef.current?.setHeight(fitting);
  };
  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={height} keepsHeight onBackgroundClose={onClose} testID={testID}>
      <ScrollView contentContainerStyle={styles.content} onContentSizeChange={fit} keyboardShouldPersistTaps="handled">
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {text ? <Text style={styles.text}>{text}</Text> : null}
        {children}
      </ScrollView>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { gap: 8, paddingTop: 20, paddingHorizontal: 14, paddingBottom: 12 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, marginBottom: 4, color: theme.textMid },
}));

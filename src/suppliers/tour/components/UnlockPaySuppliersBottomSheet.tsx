import type { Ref } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface UnlockPaySuppliersBottomSheetProps {
  ref?: Ref<BottomSheet>;
  handleCloseBottomSheet: () => void;
}

/** Asks the owner to take the tour before they pay a supplier. */
export const UnlockPaySuppliersBottomSheet = ({ ref, handleCloseBottomSheet }: UnlockPaySuppliersBottomSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet
      ref={ref}
      maxHeight={340}
      hasDraggableIcon={false}
      showCloseButton={false}
      sheetBackgroundColor={styles.ground.backgroundColor}
      edgeColor={styles.ground.backgroundColor}
    >
      <View style={styles.sheet}>
        <ZTIcons icon={illustrationNames.UNLOCK} />
        <View style={styles.panel}>
          <Text style={styles.title} accessibilityRole="header">
            {texts.COMPLETE_VIRTUAL_TOUR}
          </Text>
          <LargeButton
            label={texts.UNLOCK_TOUR}
            onPress={handleCloseBottomSheet}
            rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />}
            buttonTestID={awarenessTestIds.PREFERRED_SUPPLIERS.UNLOCK_SCAN_TO_PAY}
          />
        </View>
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.transparent },
  sheet: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  panel: {
    alignSelf: 'stretch',
    gap: 16,
    padding: 14,
    paddingTop: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: theme.surface,
  },
  title: {
    ...Typography.boldText,
    ...TextSize.title,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
    textAlign: 'center',
    color: theme.textHigh,
  },
  onButton: { color: theme.colorBGTextHigh },
}));

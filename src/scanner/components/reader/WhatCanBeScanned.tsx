import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { type ScanningItem, scanningItems } from '@/scanner/rules/scannerHelp';
import { codeTypes } from '@/scanner/rules/scanQRConstants';
import { scannerTexts as texts } from '@/scanner/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { type BottomSheetRef, closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ConfirmSheetContent } from '@/ui/overlays/ConfirmSheetContent';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface WhatCanBeScannedProps {
  sheetRef: React.RefObject<BottomSheet | null> & BottomSheetRef;
  onClickEnterSupplier: (id: string) => void;
  onCloseBottomSheet?: () => void;
}

/** A sheet with the kinds of codes that the scanner reads. */
export const WhatCanBeScanned = ({ sheetRef, onClickEnterSupplier, onCloseBottomSheet }: WhatCanBeScannedProps) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const arePromosOn = isFeatureEnabled(flags, featureFlagKeys.MIRABO_PROMOS);
  const isSupplierListHidden = isFeatureEnabled(flags, featureFlagKeys.IS_LUNARO_STORE_ENABLED);
  const close = onCloseBottomSheet ?? (() => closeBottomSheetByRef(sheetRef));

  const row = ({ id, imgSrc, title, subTitle, primaryButton, testId }: ScanningItem) => (
    <View style={styles.row}>
      <View style={styles.picture}>
        <ZTIcons icon={imgSrc} width={80} height={51} />
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{subTitle}</Text>
        {primaryButton && !(id === codeTypes.SCAN_TO_PAY && isSupplierListHidden) && (
          <ZTButton
            label={primaryButton}
            onPress={() => {
              closeBottomSheetByRef(sheetRef);
              onClickEnterSupplier(id);
            }}
            buttonStyles={styles.button}
            textStyles={styles.label}
            rightIconComponent={<FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.label.color} />}
            buttonTestID={testId}
          />
        )}
      </View>
    </View>
  );

  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={600} onBackgroundClose={close}>
      <ConfirmSheetContent
        headerText={texts.ANONG_PWEDENG_I_SCAN}
        headerStyle={styles.header}
        showXMark
        onXMarkPress={close}
        buttonsContainerStyle={styles.noButtons}
        confirmSheetId="what-can-be-scanned"
        renderContent={() => (
          <ZTFlatList
            data={scanningItems.filter(({ id }) => arePromosOn || id !== codeTypes.PROMO_SCAN)}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => row(item)}
            style={styles.page}
            contentContainerStyle={styles.list}
          />
        )}
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  header: { ...Typography.boldText, fontSize: 18, lineHeight: 28, textAlign: 'center', color: theme.textHigh },
  /** Makes the list only as high as the free space in the sheet, so that the list scrolls. */
  page: { flexGrow: 1, height: 0 },
  noButtons: { flexGrow: 0 },
  list: { gap: 20, paddingVertical: 8, paddingHorizontal: 14 },
  row: { ...Containers.rowStartStart, gap: 16 },
  picture: { width: 80, height: 64, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 20, color: theme.textMid },
  button: { ...Containers.rowStartCenter, gap: 4, minHeight: 44 },
  label: { ...Typography.semiBoldText, ...TextSize.text, color: theme.primaryBase },
}));

import { Text, View } from 'react-native';
import type { ScannerFooter as Footer } from '@/scanner/rules/scanQRConstants';
import { scannerTestIds } from '@/scanner/testIds';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { QRPHCustomFooter } from './QRPHCustomFooter';

interface ScannerFooterProps {
  footer: Footer;
  onPress: () => void;
}

/** Shown below the camera. It tells the owner what else to do if there is no code to scan. */
export const ScannerFooter = ({ footer, onPress }: ScannerFooterProps) => {
  const styles = useStyles();
  const { title, btnText, leftIcon, rightIcon, hasQRPHNote, isOutlined } = footer;
  const icon = (name?: string) => name && <FAIcon icon={name} size={16} color={styles.label.color} />;
  return (
    <View style={styles.foot}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {hasQRPHNote && <QRPHCustomFooter />}
      <ZTButton
        label={btnText}
        onPress={onPress}
        iconComponent={icon(leftIcon) || undefined}
        rightIconComponent={icon(rightIcon) || undefined}
        buttonStyles={[styles.button, isOutlined && styles.outlined]}
        textStyles={styles.label}
        buttonTestID={scannerTestIds.FOOTER_BUTTON}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  foot: { gap: 10, paddingVertical: 14, paddingHorizontal: 14, backgroundColor: theme.surface },
  title: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  button: { ...Containers.rowCenterCenter, alignSelf: 'center', gap: 8, minHeight: 44, paddingHorizontal: 16 },
  outlined: { width: '80%', borderWidth: 2, borderRadius: 10, borderColor: theme.primaryBase },
  label: { ...Typography.semiBoldText, ...TextSize.text, letterSpacing: 0.25, color: theme.textPrimary },
}));

import { memo } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { tapTexts as texts } from '@/eservices/tapTexts';
import { useServiceHeaderNavigation } from '@/home/components/shortcuts/useServiceHeaderNavigation';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openServices } from './openServices';
import { QuickLoad } from './QuickLoad';

interface QuickEservicesProps {
  screenName: string;
}

/**
 * Offers services on the home of the shop. It shows the mobile networks for load, and buttons that open other services.
 */
export const QuickEservices = memo(({ screenName }: QuickEservicesProps) => {
  const styles = useStyles();
  const { notActivatedModal, ...services } = useServiceHeaderNavigation({ screenName });
  const tabs = [
    { name: appStrings.LOAD, icon: 'mobile', isSelected: true, open: () => services.navigateToTelco() },
    { name: texts.BILLS, icon: 'receipt', open: services.navigateToBillPayments },
    { name: appStrings.CASH_IN, icon: 'download', open: services.navigateToWallets },
    { name: texts.MORE, icon: iconNames.CIRCLE_ARROW_RIGHT, open: openServices },
  ];
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {`${texts.MORE_EARNINGS} ${appStrings.KALYO_PLUS}`}
      </Text>
      <Text style={styles.subTitle}>{texts.MORE_WAYS_TO_EARN}</Text>
      <View style={styles.tabs}>
        {tabs.map(({ name, icon, isSelected, open }) => (
          <TouchableOpacity
            key={name}
            style={[styles.tab, isSelected && styles.selected]}
            onPress={open}
            accessibilityRole="button"
          >
            <FAIcon icon={icon} size={22} color={styles.selectedName.color} />
            <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.content}>
        <QuickLoad screenName={screenName} />
      </View>
      {notActivatedModal}
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  section: { paddingHorizontal: 14, paddingVertical: 12 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.textHigh },
  subTitle: { ...Typography.regularText, fontSize: 13, lineHeight: 20, color: theme.textMid },
  tabs: { flexDirection: 'row', marginTop: 8 },
  tab: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8, minHeight: 56 },
  selected: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: theme.surface },
  name: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textHigh },
  selectedName: { ...Typography.boldText, color: theme.textPrimary },
  content: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12, backgroundColor: theme.surface },
}));

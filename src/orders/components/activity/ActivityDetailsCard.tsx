import { Text, View } from 'react-native';
import { ACTIVITY_ICON_KEYS, ACTIVITY_SECTION_ACTIONS } from '@/contract/activities';
import { appStrings } from '@/core/appStrings';
import { isValidHttpUrl } from '@/core/values/addresses';
import { navigateToLedraDashboard } from '@/credit/loanCenter/components/openers';
import type { ProcessedActivity } from '@/orders/rules/activities/activityDetails';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { openWallet } from '@/wallet/components/openWallet';

type Section = ProcessedActivity['activityDetailsData'][number];

const { brivoWallet, ledra, ledraCredit, tokara } = ACTIVITY_ICON_KEYS;

const actions: Readonly<Record<string, () => void>> = {
  [ACTIVITY_SECTION_ACTIONS.VIEW_WALLET]: () => openWallet(),
  [ACTIVITY_SECTION_ACTIONS.VIEW_BILLS]: () => navigateToLedraDashboard(),
};

export const ActivityDetailsCard = ({ sections, testID }: { sections: readonly Section[]; testID: string }) => {
  const styles = useStyles();
  return sections.map(({ detailsName, detailsFields, detailsAction }) => (
    <View key={detailsName} style={styles.section} {...getID(`${testID}-${detailsName}`)}>
      <View style={styles.heading}>
        <Text style={styles.title} accessibilityRole="header">
          {detailsName}
        </Text>
        <ZTButton
          isVisible={(detailsAction?.id ?? '') in actions}
          label={detailsAction?.title}
          onPress={() => actions[detailsAction?.id ?? '']?.()}
          hitSlop={12}
          textStyles={styles.action}
        />
      </View>
      {detailsFields.map(
        ({ label, displayValue, icon, isEnabled }) =>
          isEnabled && (
            <View key={label} style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>
                {displayValue?.toLowerCase() === tokara ? appStrings.BRIVO_WALLET : displayValue}
              </Text>
              {icon ? <FieldIcon icon={icon} /> : null}
            </View>
          ),
      )}
    </View>
  ));
};

const FieldIcon = ({ icon }: { icon: string }) => {
  const { primaryBase } = useTheme();
  const key = icon.toLowerCase();
  const iconStyle = { marginBottom: 0 };
  if (key === brivoWallet) {
    return <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={18} height={18} iconStyle={iconStyle} />;
  }
  if (key === ledra || key === ledraCredit) {
    return (
      <ZTIcons icon={illustrationNames.LEDRA_ICON} width={18} height={19} color={primaryBase} iconStyle={iconStyle} />
    );
  }
  return isValidHttpUrl(icon) ? <ZTImage source={{ uri: icon }} customStyles={{ width: 19, height: 18 }} /> : null;
};

const useStyles = createStyles((theme) => ({
  section: { gap: 10, paddingVertical: 16, borderBottomWidth: 1, borderColor: theme.borderTertiary },
  heading: { ...Containers.rowBetweenCenter, gap: 12 },
  title: { ...Typography.boldText, flexShrink: 1, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  action: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 20, color: theme.textPrimary },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  label: { ...Typography.regularText, ...TextSize.row, flex: 2, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, flex: 3, textAlign: 'right', color: theme.textHigh },
}));

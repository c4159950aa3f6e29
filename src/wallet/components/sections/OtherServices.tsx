import { memo } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { navigate } from '@/core/navigation';
import { convertToPascalCase } from '@/core/values/textHelpers';
import { navigateToValuroHome } from '@/rewards/requests/getStoreSkus';
import { openCashManager } from '@/storetools/components/openCashManager';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { otherServices } from '@/wallet/rules/payLandingServices';
import { OTHER_SERVICES, type OtherService } from '@/wallet/rules/walletServices';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';
import { Section } from './Section';

const testID = ids.OTHER_SERVICES;

/** Tiles that open other tools for the store. */
export const OtherServices = memo(({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const open: Partial<Record<OtherService, () => void>> = {
    [OTHER_SERVICES.CASH_MANAGER]: () => openCashManager(screenName, { isHomeFirst: true }),
    [OTHER_SERVICES.SUKI]: () => navigate('SukiCredit', { fromScreen: screenName }),
    [OTHER_SERVICES.VALURO]: () => void navigateToValuroHome(),
  };
  const press = (type: OtherService) => {
    const button_name = `Diduzeva${convertToPascalCase(type)}`;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    open[type]?.();
  };
  return (
    <Section showSeparator title={texts.OTHER_SERVICES_HEADER} testID={testID}>
      <View style={styles.list} {...getID(testID + ids.LIST_CONTAINER)}>
        {otherServices.map(({ type, label, description, icon }, index) => {
          const id = `${testID}${ids.LIST_ITEM}-${index}`;
          return (
            <TouchableOpacity
              key={type}
              style={styles.tile}
              activeOpacity={0.8}
              onPress={() => press(type)}
              accessibilityRole="button"
              {...getID(id)}
            >
              <IconDisc icon={icon} iconId={testID + ids.ICON + icon} size={48} />
              <Text style={styles.label} {...getID(id + ids.TITLE)}>
                {label}
              </Text>
              <Text style={styles.description} {...getID(id + ids.DESCRIPTION)}>
                {description}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </Section>
  );
});

const useStyles = createStyles((theme) => ({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingHorizontal: 14 },
  tile: { ...cardEdge(theme), alignItems: 'center', flexGrow: 1, width: '45%', maxWidth: '47.8%', padding: 12 },
  label: { ...Typography.titleText, marginTop: 8, lineHeight: 19, textAlign: 'center', color: theme.textHigh },
  description: {
    ...Typography.regularText,
    ...TextSize.note,
    maxWidth: 140,
    textAlign: 'center',
    color: theme.textMid,
  },
}));

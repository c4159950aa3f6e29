import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { ButtonNames } from '@/contract/names/buttonNames';
import { navigate } from '@/core/navigation';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { LimitInfo, WhatIsSection } from '@/education/rules/productSections';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openSuppliers } from './openSuppliers';
import { PointText, Section } from './Section';
import { SectionPicture } from './SectionPicture';

const ids = walletOnboardingTestIds.WHAT_IS_WALLET;

interface WhatIsWalletProps extends WhatIsSection {
  limitInfo?: LimitInfo;
  screenName: string;
}

export const WhatIsWallet = ({
  title = '',
  sections,
  buttonName,
  buttonIcon,
  secondaryButtonName,
  limitInfo,
  screenName,
}: WhatIsWalletProps) => {
  const styles = useStyles();
  const [before, name, after] = title.split('*');
  const learnMore = () => {
    click_button({
      parameters: { button_name: ButtonNames.LEARN_MORE_LD_VUDARUR, current_screen_name: screenName },
    });
    navigate('LedraStack', {
      screen: 'LedraOnboarding',
      params: { ledraOnBoardingSource: LEDRA_ONBOARDING_SOURCES.BORROW, isLedraVisible: limitInfo?.vudarurEnabled },
    });
  };
  return (
    <Section testID={ids.WHAT_IS_WALLET} style={styles.card}>
      {title ? (
        <Text style={styles.title} accessibilityRole="header">
          {before}
          <Text style={styles.name}>{name}</Text>
          {after}
        </Text>
      ) : null}
      {sections.map(({ image, label, description }, index) => (
        <View key={index} style={[styles.point, !label && styles.centred]}>
          <SectionPicture image={image} />
          <PointText
            label={label}
            description={description}
            style={styles.words}
            testID={`${ids.WHAT_IS_WALLET}-${ids.OPTION}-${index}`}
          />
        </View>
      ))}
      {buttonName || secondaryButtonName ? (
        <View style={styles.buttons}>
          {buttonName ? (
            <ZTButton
              label={buttonName}
              onPress={learnMore}
              rightIconComponent={
                buttonIcon ? <FAIcon icon={buttonIcon} size={11} color={styles.filled.color} /> : null
              }
              buttonStyles={[styles.button, styles.filledButton]}
              textStyles={styles.filled}
              buttonTestID="what-is-wallet-learn-more"
            />
          ) : null}
          {secondaryButtonName ? (
            <ZTButton
              label={secondaryButtonName}
              onPress={() => openSuppliers(screenName)}
              buttonStyles={styles.button}
              textStyles={styles.outlined}
              buttonTestID="what-is-wallet-suppliers"
            />
          ) : null}
        </View>
      ) : null}
    </Section>
  );
};

const label = { ...Typography.boldText, ...TextSize.row, textAlign: 'center' } as const;

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 16, paddingHorizontal: 12, paddingVertical: 16 },
  title: { ...Typography.regularText, ...TextSize.lead, color: theme.textHigh },
  name: { fontFamily: Typography.boldText.fontFamily },
  point: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  centred: { alignItems: 'center' },
  words: { flex: 1, paddingTop: 4 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: theme.primary,
  },
  filledButton: { backgroundColor: theme.primary },
  filled: { ...label, color: theme.colorBGTextHigh },
  outlined: { ...label, color: theme.textPrimary },
}));

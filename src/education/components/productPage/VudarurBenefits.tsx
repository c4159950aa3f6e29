import { Text, View } from 'react-native';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { BenefitsSection } from '@/education/rules/productSections';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { cardRow } from '@/ui/styles/cardEdge';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openSuppliers } from './openSuppliers';
import { PointText, Section } from './Section';
import { SectionPicture } from './SectionPicture';

const ids = walletOnboardingTestIds.VUDARUR_BENEFITS;

/** The advantages of store credit for stock. */
export const VudarurBenefits = ({
  sections,
  buttonLabel,
  marginTop = 0,
  screenName,
}: BenefitsSection & { screenName: string }) => {
  const styles = useStyles();
  return (
    <Section testID={ids.VUDARUR_BENEFITS} style={styles.card}>
      {sections.map(({ label, description, image, tagLabel, textRow }, index) => (
        <View key={index} style={[styles.benefit, { marginTop }]}>
          {tagLabel ? (
            <View style={styles.ribbon}>
              <Text style={styles.tag}>{tagLabel}</Text>
              <View style={styles.fold} />
            </View>
          ) : null}
          {image ? <SectionPicture image={image} /> : null}
          <PointText
            label={label}
            description={description}
            isInline={textRow}
            style={styles.words}
            testID={`${ids.VUDARUR_BENEFITS}-${ids.OPTION}-${index}`}
          />
        </View>
      ))}
      {buttonLabel ? (
        <LargeButton
          isPlain
          label={buttonLabel}
          onPress={() => openSuppliers(screenName)}
          buttonStyles={styles.button}
          buttonTestID="vudarur-benefits-suppliers"
        />
      ) : null}
    </Section>
  );
};

const useStyles = createStyles((theme) => ({
  card: { marginTop: 10, paddingHorizontal: 0, paddingVertical: 0, borderRadius: 12, backgroundColor: undefined },
  benefit: {
    ...cardRow(theme),
    backgroundColor: theme.surface,
  },
  ribbon: { position: 'absolute', top: -8, left: -4 },
  tag: {
    ...Typography.semiBoldText,
    paddingHorizontal: 6,
    fontSize: 10,
    lineHeight: 16,
    color: theme.colorBGTextHigh,
    backgroundColor: theme.darkBlue,
  },
  fold: {
    width: 0,
    height: 0,
    borderTopWidth: 4,
    borderLeftWidth: 4,
    borderLeftColor: 'transparent',
    borderTopColor: theme.black,
  },
  words: { flex: 1 },
  button: { borderWidth: 2, borderColor: theme.primaryDefault },
}));

import { Text, View } from 'react-native';
import { getBillingDays } from '@/credit/rules/days';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { HowToUseSection } from '@/education/rules/productSections';
import { texts } from '@/education/texts';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { Section } from './Section';
import { SectionPicture } from './SectionPicture';

const ids = walletOnboardingTestIds.HOW_TO_USE;

interface HowToUseWalletProps extends HowToUseSection {
  collectionDay?: string;
  loading?: boolean;
}

export const HowToUseWallet = ({ title, sections, collectionDay = '', loading = false }: HowToUseWalletProps) => {
  const styles = useStyles();
  const days = getBillingDays(collectionDay).join(', ');
  return (
    <Section title={title} titleStyle={styles.centred} testID={ids.HOW_TO_USE_WALLET}>
      {sections.map(({ id, label, description, asBullets, hasBillingDays, images = [], imageStyle }) => (
        <View key={id} style={styles.step} {...getID(`${ids.HOW_TO_USE_WALLET}-${ids.OPTION}-${id}`)}>
          <Text style={styles.label}>{`${id}. ${label}`}</Text>
          {description ? (
            <Text style={[styles.description, asBullets && styles.bullet]}>
              {asBullets ? '•  ' : ''}
              {description}
              {hasBillingDays && !loading && days ? <Text style={styles.days}>{` ${texts.EVERY}${days}`}</Text> : null}
            </Text>
          ) : null}
          {description && hasBillingDays && loading ? <SkeletonLoader width={120} /> : null}
          {images.map((image) => (
            <SectionPicture
              key={image}
              image={image}
              width={imageStyle?.width ?? 100}
              height={imageStyle?.height ?? 100}
            />
          ))}
        </View>
      ))}
    </Section>
  );
};

const useStyles = createStyles((theme) => ({
  centred: { textAlign: 'center' },
  step: { gap: 4 },
  label: { ...Typography.titleText, lineHeight: 20, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  bullet: { color: theme.textHigh },
  days: { fontFamily: Typography.boldText.fontFamily, color: theme.textHigh },
}));

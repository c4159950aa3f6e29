import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { MyLedraIcons } from '@/credit/components/MyLedraIcons';
import { ledraIcons } from '@/credit/rules/ledraIcons';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { Testimonial } from '@/education/rules/productSections';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { SnapCarousel } from '@/ui/lists/SnapCarousel';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Section } from './Section';
import { SectionPicture } from './SectionPicture';

export const UserTestimonals = ({ testimonials }: { testimonials: readonly Testimonial[] }) => {
  const styles = useStyles();
  return (
    <Section testID={walletOnboardingTestIds.USER_TESTIMONALS.TESTIMONALS_SECTION} style={styles.section}>
      <View style={styles.banner}>
        <ZTIcons icon={illustrationNames.INTERACT_SUKI} height={106} />
      </View>
      <SnapCarousel
        data={testimonials}
        autoplayInterval={5000}
        style={styles.carousel}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <MyLedraIcons iconName={ledraIcons.QUOTE_LEFT} />
            <Text style={styles.quote}>{item.testimonal}</Text>
            <View style={styles.user}>
              <SectionPicture image={iconNames.USER} width={44} height={44} />
              <View style={styles.words}>
                <Text style={styles.name}>{item.user_name}</Text>
                <Text style={styles.info}>{item.user_info}</Text>
              </View>
            </View>
          </View>
        )}
      />
    </Section>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingHorizontal: 0 },
  banner: { alignItems: 'center' },
  carousel: { alignSelf: 'center', width: 296 },
  card: {
    width: 296,
    minHeight: 216,
    padding: 16,
    gap: 8,
    borderRadius: 16,
    borderBottomRightRadius: 0,
    backgroundColor: theme.secondaryBG2Color,
  },
  quote: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textHigh },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  name: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  info: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
}));

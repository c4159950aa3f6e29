import { Text, View } from 'react-native';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { HowToGetSection } from '@/education/rules/productSections';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { PointText, Section } from './Section';
import { SectionPicture } from './SectionPicture';

const ids = walletOnboardingTestIds.HOW_TO_OBTAIN;

export const HowToObtainWallet = ({ title, sections, connecting_word, caption, imageStyle }: HowToGetSection) => {
  const styles = useStyles();
  return (
    <Section title={title} titleStyle={styles.centred} testID={ids.HOW_TO_OBTAIN}>
      <View style={styles.cards}>
        {sections.map(({ label, description, image }, index) => (
          <View key={index}>
            {connecting_word && index > 0 ? (
              <View style={styles.connector}>
                <Text style={styles.or}>or</Text>
              </View>
            ) : null}
            <View style={styles.card}>
              <PointText
                label={label}
                description={description}
                style={styles.words}
                testID={`${ids.HOW_TO_OBTAIN}-${ids.OPTION}-${index}`}
              />
              <SectionPicture image={image} width={imageStyle?.width ?? 100} height={imageStyle?.height ?? 100} />
            </View>
          </View>
        ))}
      </View>
      {caption ? <Text style={styles.caption}>{caption}</Text> : null}
    </Section>
  );
};

const useStyles = createStyles((theme) => ({
  centred: { textAlign: 'center' },
  cards: { gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 108,
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: theme.borderTertiary,
    borderRadius: 8,
    backgroundColor: theme.highlight,
  },
  words: { flex: 1 },
  // The circle with the word "or" covers the edges of the cards above and below it.
  connector: {
    position: 'absolute',
    zIndex: 1,
    top: -24,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
    borderRadius: 20,
    backgroundColor: theme.surface,
  },
  or: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 18, color: theme.textLow },
  caption: { ...Typography.boldItalicText, ...TextSize.note, color: theme.textMid },
}));

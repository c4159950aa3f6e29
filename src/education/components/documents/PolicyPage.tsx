import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { generalSectionPretext } from '@/education/rules/documents/eulaText';
import type { PolicyTab } from '@/education/rules/documents/policyTabs';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { DataPrivacyText } from './DataPrivacyText';
import { PolicyLinks } from './PolicyLinks';

/** Shows the terms or the privacy policy. The table of contents leads to the sections below. */
export const PolicyPage = ({ tab }: { tab: PolicyTab }) => {
  const styles = useStyles();
  const page = useRef<ScrollView>(null);
  const tops = useRef<Record<number, number>>({});
  const { preText, preTextSuffix, sections } = tab.document;
  const isPrivacy = tab.name === 'PRIVACY_POLICY';

  const open = ({ label, scrollIndex }: PolicyTab['contents'][number]) => {
    click_button({ parameters: { button_name: label, current_screen_name: tab.screenName } });
    page.current?.scrollTo({ y: tops.current[scrollIndex] ?? 0, animated: true });
  };
  return (
    <ScrollView ref={page} style={styles.page} contentContainerStyle={styles.content}>
      <Text style={styles.contents}>TABLE OF CONTENTS</Text>
      {tab.contents.map((entry) => (
        <TouchableOpacity
          key={entry.label}
          style={styles.entry}
          accessibilityRole="link"
          onPress={() => open(entry)}
          {...getID(tab.entryTestId + entry.scrollIndex)}
        >
          <Text style={styles.entryLabel}>{entry.label}</Text>
        </TouchableOpacity>
      ))}
      <Text style={[styles.text, styles.opening]}>{preText}</Text>
      <PolicyLinks style={styles.text} and=", and " />
      <Text style={styles.text}>{preTextSuffix}</Text>
      {sections.map(({ heading, text }, index) => (
        <View
          key={heading}
          onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => {
            tops.current[index] = layout.y;
          }}
        >
          <Text style={styles.heading} accessibilityRole="header">
            {heading}
          </Text>
          {index || isPrivacy ? null : <Text style={styles.text}>{generalSectionPretext}</Text>}
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
      {isPrivacy ? (
        <DataPrivacyText
          customDataPrivacyTermsStyle={styles.text}
          customDataPrivacyTermsBoldStyle={[styles.heading, styles.centred]}
        />
      ) : null}
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { padding: 14 },
  contents: { ...Typography.boldText, ...TextSize.text, color: theme.textHigh },
  entry: {
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  entryLabel: { ...Typography.regularText, ...TextSize.text, color: theme.textPrimary },
  opening: { marginTop: 20 },
  text: { ...Typography.regularText, ...TextSize.text, marginHorizontal: 0, marginBottom: 12, color: theme.textMid },
  heading: {
    ...Typography.boldText,
    marginTop: 8,
    marginBottom: 4,
    fontSize: 20,
    lineHeight: 30,
    color: theme.textHigh,
  },
  centred: { textAlign: 'center' },
}));

import { useState } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import type { ScreenProps } from '@/core/feature';
import { PolicyPage } from '@/education/components/documents/PolicyPage';
import { PAGE_TITLE, TERMS_PRIVACY_TABS } from '@/education/rules/documents/policyTabs';
import { authScreenTestIds } from '@/education/testIds';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { RoundTabs } from '@/ui/components/RoundTabs';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const ids = authScreenTestIds.TERMS_CONDITION_DATA_PRIVACY_SCREEN;
const goBackToAgree = 'Go back to agree';
const tabs = TERMS_PRIVACY_TABS.map(({ name, tab_label, tabTestId }) => ({
  name,
  label: tab_label,
  testID: tabTestId,
}));

const tabNamed = (name?: string) => TERMS_PRIVACY_TABS.find((tab) => tab.name === name) ?? TERMS_PRIVACY_TABS[0];

/** Shows the terms and the privacy policy, so that owners can read them before they accept them. */
const TermsConditionDataPrivacyScreen = ({
  route: { params },
  navigation,
}: ScreenProps<'TermsConditionDataPrivacyScreen'>) => {
  const { URL, showBottomButton = true, timeSpent = 0 } = params;
  const styles = useStyles();
  const [tab, setTab] = useState(() => tabNamed(URL));
  const report = (button_name: string) =>
    click_button({ parameters: { button_name, current_screen_name: 'terms_condition_data_privacy_screen' } });

  return (
    <SimpleTemplate
      headerTitle={PAGE_TITLE}
      screenName={tab.screenName}
      otherViewScreenParams={{ time_spent: timeSpent }}
      showCartButton={false}
      testID={ids.TERMS_CONDITION_DATA_PRIVACY_SCREEN_HEADER}
    >
      <RoundTabs
        tabs={tabs}
        openTab={tab.name}
        onPress={(name) => {
          const pressed = tabNamed(name);
          report(pressed.tab_label);
          setTab(pressed);
        }}
      />
      <View style={styles.band}>
        <Text style={styles.title} accessibilityRole="header">
          {tab.tab_title}
        </Text>
        <Text style={styles.updated}>{tab.last_updated_at}</Text>
      </View>
      <PolicyPage key={tab.name} tab={tab} />
      {showBottomButton ? (
        <ScreenFoot>
          <LargeButton
            label={goBackToAgree}
            onPress={() => {
              report(goBackToAgree);
              navigation.goBack();
            }}
            buttonTestID={ids.TERMS_CONDITION_DATA_PRIVACY_PRIMARY_BTN}
          />
        </ScreenFoot>
      ) : null}
    </SimpleTemplate>
  );
};

export default TermsConditionDataPrivacyScreen;

const useStyles = createStyles((theme) => ({
  band: { alignItems: 'center', paddingVertical: 12, backgroundColor: theme.primaryDark },
  title: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.colorBGTextHigh },
  updated: { ...Typography.regularText, ...TextSize.note, color: theme.colorBGTextHigh },
}));

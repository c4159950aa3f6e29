import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { iconNames } from '@/contract/names/iconNames';
import { STATUS_TYPES } from '@/contract/transactions';
import type { ScreenProps } from '@/core/feature';
import { goBack } from '@/core/navigation';
import { getRequestLimitStatusScreenTexts } from '@/credit/rules/limitRequests';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const { FAILED } = STATUS_TYPES;

/** The result of a request for a higher limit. */
const CreditLimitState = ({ route: { params }, navigation }: ScreenProps<'CreditLimitState'>) => {
  const styles = useStyles();
  const { status = FAILED, date, reason } = params;
  const texts = getRequestLimitStatusScreenTexts(status, date);
  const { testID, screenName, isClosed, tips, primaryBtn } = texts;

  /** Closes all screens for requesting a higher limit. */
  const leave = () => {
    navigation.popToTop();
    goBack();
  };
  const onPress = () => {
    click_button({ parameters: { button_name: primaryBtn, current_screen_name: screenName } });
    if (status === FAILED) navigation.goBack();
    else leave();
  };
  return (
    <ResultFrame
      screenName={screenName}
      onPressBack={leave}
      backIcon={{ iconName: isClosed ? iconNames.XMARK : iconNames.CHEVRON_LEFT }}
      image={texts.icon}
      title={texts.title}
      description={reason || texts.subTitle}
      emphasis={texts.boldSubTitle}
      testID={testID}
      foot={<LargeButton label={primaryBtn} onPress={onPress} buttonTestID={`${testID}-${primaryBtn}`} />}
    >
      {texts.additionalDescription ? <Text style={styles.more}>{texts.additionalDescription}</Text> : null}
      {tips ? (
        <View style={styles.tips} {...getID(`${testID}-tips`)}>
          <Text style={styles.header}>{tips.header}</Text>
          {tips.details.map((tip, index) => (
            <Text key={tip} style={styles.tip} {...getID(`${testID}-tips-${index + 1}`)}>
              {`• ${tip}`}
            </Text>
          ))}
        </View>
      ) : null}
    </ResultFrame>
  );
};

export default CreditLimitState;

const useStyles = createStyles((theme) => ({
  more: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
  tips: { gap: 4, marginTop: 8, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  header: { ...Typography.boldText, ...TextSize.text, color: theme.textHigh },
  tip: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
}));

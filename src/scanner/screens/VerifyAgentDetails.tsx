import { useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useIsScreenFocused } from '@/core/screenFocus';
import { BulletSet } from '@/scanner/components/BulletSet';
import { type VerifiedAgentRecord, verifyAgent } from '@/scanner/requests/verification';
import { verifyAgentTexts as texts } from '@/scanner/verificationTexts';
import { useLoad } from '@/services/requests/useLoad';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.verifyActivity.VerifyAgentConfirmActivity;
const { DOS, DONTS } = texts.DELIMITERS;

const AgentCard = ({ agent }: { agent: VerifiedAgentRecord }) => {
  const styles = useStyles();
  const { channel = '' } = agent;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.person}>
        <ZTIcons
          icon={channel === 'SHIPPER' ? illustrationNames.INTERACT_SHIPPER : illustrationNames.INTERACT_AGENTS}
        />
        <Text style={styles.name}>{agent.displayName}</Text>
        <Text style={styles.role}>{channel}</Text>
      </View>
      <BulletSet
        icon={agent.headerIcon1}
        iconSize={20}
        title={agent.headerTitle1}
        delimiter={DOS}
        details={agent.details1}
      />
      <BulletSet
        icon={agent.headerIcon2}
        iconSize={15}
        title={agent.headerTitle2}
        delimiter={DONTS}
        details={agent.details2}
      />
    </ScrollView>
  );
};

/** Shows the agent who visits the store. If the agent can't be verified, another screen says so. */
const VerifyAgentDetails = ({ route: { params }, navigation }: ScreenProps<'VerifyAgentDetails'>) => {
  const { username = '', code = '', fromHome = false } = params;
  const isFocused = useIsScreenFocused();
  const { status, data: agent } = useLoad(() => verifyAgent({ username, code }), JSON.stringify([username, code]));

  useViewComponentTTI({
    predicate: status !== 'loading',
    isDoneTTI: useRef(false),
    screenName,
    startTime: params.startTime,
    componentName: ttiComponentNames.VERIFY_ACTIVITY.VerifyAgentConfirmActivity,
  });

  const isUnknown = status !== 'loading' && !agent?.displayName;
  const tellUnknown = useEffectEvent(() =>
    navigation.navigate('VerifyAgentErrorModal', { fromHome, startTime: getCurrentTime() }),
  );
  useEffect(() => {
    if (isUnknown && isFocused) tellUnknown();
  }, [isUnknown, isFocused]);

  return (
    <OrderTemplate headerTitle={texts.VERIFIED_AGENT_ID} showHeader={!isUnknown && !!agent} screenName={screenName}>
      {agent?.displayName ? <AgentCard agent={agent} /> : <ZTLoader loadingText={texts.VERIFYING_AGENT} />}
    </OrderTemplate>
  );
};

export default VerifyAgentDetails;

const useStyles = createStyles((theme) => ({
  content: { gap: 8, paddingVertical: 8, paddingHorizontal: 14 },
  person: { alignItems: 'center', paddingBottom: 16 },
  name: { ...Typography.boldText, ...TextSize.page, marginTop: 16, textAlign: 'center', color: theme.textHigh },
  role: { ...Typography.regularText, ...TextSize.lead, color: theme.textMid },
}));

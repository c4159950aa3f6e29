import { type ReactNode, useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { callTTIEvent } from '@/analytics/timing';
import { openCartFrom } from '@/cart/components/cartButton/openCart';
import { screenNames } from '@/contract/names/screenNames';
import { MissionStatusLabels } from '@/core/appTexts/rewards';
import type { ScreenProps } from '@/core/feature';
import { parseJSONArrayString } from '@/core/values/json';
import { missionIcon } from '@/rewards/components/missionIcon';
import { useDoMission } from '@/rewards/components/useDoMission';
import { MissionProgressLine } from '@/rewards/missions/components/MissionProgressLine';
import { RewardMiniCard } from '@/rewards/missions/components/RewardMiniCard';
import { texts } from '@/rewards/missions/texts';
import { isMissionCompleted } from '@/rewards/rules/missions';
import { isSpinTheWheel, missionDates, missionState } from '@/rewards/rules/missionTests';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { texts as shared } from '@/rewards/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { StatusChip } from '@/ui/components/StatusChip';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { texts as labels } from '@/vouchers/texts';

const screenName = screenNames.MissionDetailsActivity;

const openCart = openCartFrom(screenName);

const chips = {
  claimed: { label: MissionStatusLabels.FULLY_CLAIMED, kind: 'trouble' },
  completed: { label: MissionStatusLabels.COMPLETED, kind: 'good' },
  soon: { label: MissionStatusLabels.COMING_SOON, kind: 'waiting' },
  open: undefined,
} as const;

const Row = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      {value ? <Text style={styles.value}>{value}</Text> : null}
      {children}
    </View>
  );
};

/** One mission, with its task, its last day and its reward. */
const MissionDetails = ({ route: { params } }: ScreenProps<'MissionDetails'>) => {
  const styles = useStyles();
  const { ttiTimeStart } = params;
  // Look up the mission again, because its progress may have changed since the screen opened.
  const missions = useSelector(missionsSlice.selectors.missions);
  const mission = missions.find(({ id }) => id === params.mission.id) ?? params.mission;
  const doMission = useDoMission(screenName);
  useEffect(() => {
    if (ttiTimeStart) callTTIEvent({ startTime: ttiTimeStart, current_screen_name: screenName });
  }, [ttiTimeStart]);

  const { name, description, details, image, metric, redirect, rewardName, rewardDescription, rewardImage } = mission;
  const state = missionState(mission);
  const chip = chips[state];
  const { starts, ends } = missionDates(mission);
  const isWheel = isSpinTheWheel(metric);
  const prizes = isWheel && !isMissionCompleted(mission.status);
  return (
    <SimpleTemplate headerTitle={texts.MISSION_TITLE} screenName={screenName} onPressCartButton={openCart}>
      <ScrollView>
        <View style={styles.header}>
          {image ? (
            <ZTImage source={{ uri: image }} customStyles={styles.picture} />
          ) : (
            <View style={styles.disc}>
              <FAIcon icon={missionIcon(metric)} size={28} color={styles.icon.color} />
            </View>
          )}
          <View style={styles.words}>
            <Text style={styles.name} accessibilityRole="header">
              {name}
            </Text>
            <Text style={styles.text}>{description}</Text>
            {chip && (
              <View style={styles.chip}>
                <StatusChip {...chip} />
              </View>
            )}
          </View>
          <View style={[styles.notch, styles.left]} />
          <View style={[styles.notch, styles.right]} />
        </View>
        <View style={styles.body}>
          {!isWheel && (state === 'open' || state === 'completed') && <MissionProgressLine mission={mission} />}
          {state === 'soon' && <Row label={texts.STARTS} value={starts} />}
          {ends !== '' && <Row label={labels.UNTIL} value={ends} />}
          {details && details !== description && <Row label={labels.HOW_TO_AVAIL} value={details} />}
          {prizes ? (
            <Row label={texts.WHAT_CAN_BE_WON}>
              {parseJSONArrayString<{ id: string; name?: string; image?: string }>(mission.rewardOptions).map(
                (prize) => (
                  <RewardMiniCard key={prize.id} name={prize.name} image={prize.image} />
                ),
              )}
            </Row>
          ) : (
            Boolean(rewardName || rewardDescription || rewardImage) && (
              <Row label={labels.WHAT_YOU_WILL_GET}>
                <RewardMiniCard name={rewardName} description={rewardDescription} image={rewardImage} />
              </Row>
            )
          )}
        </View>
      </ScrollView>
      {state === 'open' && (isWheel || redirect) && (
        <ScreenFoot>
          <LargeButton label={shared.GO} onPress={() => doMission(mission)} buttonTestID="do-mission-btn" />
        </ScreenFoot>
      )}
    </SimpleTemplate>
  );
};

export default MissionDetails;

const useStyles = createStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingTop: 16,
    paddingBottom: 24,
    paddingHorizontal: 14,
    backgroundColor: theme.highlight,
  },
  picture: { width: 64, height: 64, borderRadius: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: theme.surface,
  },
  icon: { color: theme.warningText },
  words: { flex: 1, gap: 2 },
  name: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  chip: { flexDirection: 'row', marginTop: 4 },
  notch: {
    position: 'absolute',
    bottom: -10,
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: theme.surface,
  },
  left: { left: -10 },
  right: { right: -10 },
  body: { gap: 16, padding: 14 },
  label: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textLow },
  value: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
}));

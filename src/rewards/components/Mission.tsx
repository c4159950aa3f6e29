import { memo } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { useClickMissionDetails } from '@/analytics/events/engagement';
import { getCurrentTime } from '@/analytics/timing';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { VoucherSource } from '@/contract/promotions';
import { navigate } from '@/core/navigation';
import { isMainPageSource } from '@/goods/rules/deals/kinds';
import { isMissionCompleted, type Mission as MissionRecord } from '@/rewards/rules/missions';
import { isSpinTheWheel, missionDates, missionState } from '@/rewards/rules/missionTests';
import { texts } from '@/rewards/texts';
import { Ticket } from '@/ui/components/Ticket';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';
import { MissionCardBottom } from './MissionCardBottom';
import { MissionProgressBar } from './MissionProgressBar';
import { missionIcon } from './missionIcon';

interface MissionProps {
  mission: MissionRecord;
  index: number;
  /** The part of the app that shows the mission: one of `VoucherSource`. */
  source?: string;
  screenName?: string;
  cornerBgColor?: ColorValue;
  missionId?: string;
  /** The background of the strip below a completed mission. */
  bottomBodyColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** A mission as a ticket, with its reward, its task and its state. */
export const Mission = memo((props: MissionProps) => {
  const { mission, index, source, screenName = '', cornerBgColor, missionId, bottomBodyColor, style } = props;
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const { runEventClickMissionDetails } = useClickMissionDetails();
  const { id, name, description, value, rewardName, image, metric } = mission;
  const state = missionState(mission);
  const { starts, ends } = missionDates(mission);
  const isMainPage = isMainPageSource(source ?? VoucherSource.HOME);

  const open = () => {
    if (source === VoucherSource.MERCHANT_SELECTION) {
      runEventClickCarouselItem({
        carousel_item_clicked: id,
        name_of_carousel: CarouselNames.MISSIONS,
        carousel_position: index,
        merchant_id: '',
        current_screen_name: screenName,
      });
    }
    runEventClickMissionDetails({
      mission_id: id,
      isAccomplished: isMissionCompleted(mission.status),
      position: index,
      current_screen_name: screenName,
    });
    navigate('MissionDetails', { mission, index, ttiTimeStart: getCurrentTime() });
  };
  const bottom = (
    <MissionCardBottom
      mission={mission}
      state={state}
      isMainPage={isMainPage}
      screenName={screenName}
      endDate={state === 'soon' ? texts.FROM(starts) : ends && texts.UNTIL(ends)}
      onPressCard={open}
    />
  );
  const ended =
    state === 'claimed' ? styles.claimed.backgroundColor : (bottomBodyColor ?? styles.completed.backgroundColor);
  const stripColor = isMissionCompleted(mission.status) ? ended : undefined;
  return (
    <Ticket
      picture={
        image ? (
          <ZTImage source={{ uri: image }} customStyles={styles.picture} />
        ) : (
          <FAIcon icon={missionIcon(metric)} size={26} color={styles.icon.color} />
        )
      }
      reward={value || rewardName}
      title={name}
      text={description}
      progress={state === 'open' && !isSpinTheWheel(metric) && <MissionProgressBar mission={mission} />}
      {...(isMainPage ? { foot: bottom } : { strip: bottom, stripColor })}
      onPress={open}
      cornerBgColor={cornerBgColor}
      style={style}
      testId={missionId}
    />
  );
});

const useStyles = createStyles((theme) => ({
  picture: { width: 44, height: 44, borderRadius: 8 },
  icon: { color: theme.warningText },
  completed: { backgroundColor: theme.accentBase },
  claimed: { backgroundColor: theme.negativeBase },
}));

import { ScrollView, Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { isBrivo } from '@/core/settings/editions';
import { activityStage, type ProcessedActivity } from '@/orders/rules/activities/activityDetails';
import { activitiesTestIds } from '@/orders/testIds';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ActivityActionsCard } from './ActivityActionsCard';
import { ActivityDetailsCard } from './ActivityDetailsCard';
import { ActivityDetailsHeader } from './ActivityDetailsHeader';
import { ActivityStatusSteps } from './ActivityStatusSteps';

const screenName = screenNames.ActivityDetails;
const ids = activitiesTestIds.ACTIVITY_DETAILS;

/** One activity: its name, its progress, its details, and what the owner can do about it. */
export const ActivityOverview = (activity: ProcessedActivity) => {
  const styles = useStyles();
  const { activityStatus, activityDetailsData, data } = activity;
  return (
    <>
      <ActivityDetailsHeader {...activity} testID={screenName + ids.HEADER_CONTAINER} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          {isBrivo() ? (
            <StatusCircleIcon type={data.app_status} />
          ) : (
            <ZTIcons icon={illustrationNames[activityStage(data.app_status)]} width={120} height={120} />
          )}
        </View>
        <Text style={styles.status} {...getID(screenName + ids.STATUS_HEADER)}>
          {activityStatus?.header}
        </Text>
        <Text style={styles.description} {...getID(screenName + ids.STATUS_DESCRIPTION)}>
          {activityStatus?.description}
        </Text>
        <ActivityStatusSteps steps={activityStatus?.step_icons ?? []} />
        <ActivityDetailsCard sections={activityDetailsData} testID={screenName} />
        <ActivityActionsCard {...activity} />
      </ScrollView>
    </>
  );
};

const StatusCircleIcon = ({ type }: { type?: string }) => {
  const theme = useTheme();
  const badges = {
    SUCCESS: [iconNames.CIRCLE_CHECK, theme.transactionSuccess],
    FAILED: [iconNames.CIRCLE_XMARK, theme.transactionError],
    PENDING: [iconNames.CLOCK, theme.warningBase],
  } as const;
  const [icon, color] = badges[activityStage(type)];
  return <FAIcon icon={icon} size={96} color={color} />;
};

const useStyles = createStyles((theme) => ({
  content: { paddingHorizontal: 14, paddingBottom: 48 },
  picture: { alignItems: 'center', paddingTop: 16 },
  status: { ...Typography.boldText, fontSize: 18, lineHeight: 24, textAlign: 'center', color: theme.primaryBase },
  description: {
    ...Typography.regularText,
    marginTop: 4,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.textMid,
  },
}));

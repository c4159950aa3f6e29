import { View } from 'react-native';
import { click_activity_cta } from '@/analytics/events/engagement';
import { ACTIVITY_ACTION_KEYS, ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { iconNames } from '@/contract/iconNames';
import type { ActivityAction } from '@/contract/records/activity';
import { screenNames } from '@/contract/screenNames';
import { envConfig } from '@/core/settings/envConfig';
import { useNavigateToReportTicketWebView } from '@/orders/components/reports/useNavigateToReportTicketWebView';
import type { ProcessedActivity } from '@/orders/rules/activities/activityDetails';
import { ZTButton } from '@/ui/components/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.ActivityDetails;

/** What an owner can do about a payment for a service. */
export const ActivityActionsCard = ({ activityActions, data }: ProcessedActivity) => {
  const styles = useStyles();
  const { primaryBase } = useTheme();
  const { navigateToAddIssue, isLoading } = useNavigateToReportTicketWebView();
  const { id, category, subcategory, app_status: order_status = '' } = data;
  const reports = activityActions.filter(({ key }) => key === ACTIVITY_ACTION_KEYS.report_issue);
  if (envConfig.HIDE_WALLETS || category !== ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu || !reports.length) return null;

  const report = (action: ActivityAction) => {
    click_activity_cta({
      parameters: {
        button_name: action.key,
        position: activityActions.indexOf(action),
        subcategory,
        category,
        current_screen_name: screenName,
      },
    });
    navigateToAddIssue(
      {
        order_status,
        order_id: String(id ?? ''),
        tracking_id: '',
        selected_issue_type_id: String(action.data?.issue_type ?? ''),
        selected_concern_id: String(action.data?.concern ?? ''),
      },
      { order_status, order_id: id, current_screen_name: screenName },
    );
  };
  return (
    <View style={styles.actions}>
      {reports.map((action) => (
        <ZTButton
          key={action.label}
          label={action.label}
          onPress={() => report(action)}
          isDisabled={isLoading}
          iconComponent={<FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={14} color={primaryBase} />}
          buttonStyles={styles.button}
          textStyles={styles.label}
          buttonTestID={`${screenName}-${action.label}`}
        />
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  actions: { gap: 8, paddingTop: 16 },
  button: {
    ...Containers.rowCenterCenter,
    gap: 8,
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.primaryBase,
  },
  label: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
}));

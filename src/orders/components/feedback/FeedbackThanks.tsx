import { View } from 'react-native';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { RouteParams } from '@/core/routes';
import { navigateToActivityDetails } from '@/orders/components/openActivities';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { feedbackTexts as texts } from '@/orders/feedbackTexts';
import { getCompleteFeedbackContent } from '@/orders/rules/orderFeedbackConstants';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

interface FeedbackThanksProps {
  isPositive: boolean;
  isDelivered: boolean;
  order: RouteParams<'OrderFeedback'>['order'];
  onLeave: () => void;
}

const { PositiveFeedbackActivity, NegativeFeedbackActivity } = screenNames.FeedbackActivity;

/** Thanks the owner for a rating. After a bad rating, it also lets them report the problem. */
export const FeedbackThanks = ({ isPositive, isDelivered, order = {}, onLeave }: FeedbackThanksProps) => {
  const styles = useStyles();
  const { navigateToAddIssue, isLoading } = useNavigateToReportTicketWebView();
  const { image, title, subtitle } = getCompleteFeedbackContent(isPositive, isDelivered);
  const { orderId = '', orderStatus: order_status = '', referenceId } = order;
  const current_screen_name = isPositive ? PositiveFeedbackActivity : NegativeFeedbackActivity;
  const track = () =>
    navigateToActivityDetails({
      category: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders,
      orderUUID: orderId,
      userReferenceNo: referenceId,
      isFromOrders: false,
    });
  const report = () =>
    navigateToAddIssue({ tracking_id: orderId }, { order_status, tracking_id: orderId, current_screen_name });
  return (
    <SimpleTemplate screenName={current_screen_name} showCartButton={false} onPressBack={onLeave}>
      <View style={styles.content}>
        <PageHeading picture={<ZTIcons icon={image.imageFile} />} title={title} text={subtitle} />
      </View>
      <ScreenFoot>
        {isPositive ? (
          <LargeButton label={texts.TRACK_MY_ORDER} onPress={track} buttonTestID="order-feedback-track" />
        ) : (
          <LargeButton
            label={appStrings.REPORT_AN_ISSUE}
            onPress={report}
            isLoading={isLoading}
            buttonTestID="order-feedback-report"
          />
        )}
        <LargeButton
          isPlain
          label={appStrings.CLOSE}
          onPress={onLeave}
          buttonStyles={styles.outlined}
          buttonTestID="order-feedback-close"
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  content: { ...Containers.columnCenterCenter, flex: 1, paddingHorizontal: 32 },
  outlined: { borderWidth: 1, borderColor: theme.primaryBase },
}));

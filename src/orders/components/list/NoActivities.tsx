import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { useGetFeatureFlag } from '@/core/state/featureFlags';
import { activityTexts as texts } from '@/orders/activityTexts';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';

interface NoActivitiesProps {
  title?: string;
  message?: string;
  hasButton?: boolean;
  /** Runs before the button opens another screen. If it returns `false`, the button doesn't open that screen. */
  mayLeave?: (buttonLabel: string) => boolean;
}

/** Shown if there are no activities yet, with a button for making the first one. */
export const NoActivities = ({
  title = texts.NO_ACTIVITIES,
  message = texts.NO_ACTIVITIES_HELP,
  hasButton = true,
  mayLeave = () => true,
}: NoActivitiesProps) => {
  const { flagEnabled: canOrder } = useGetFeatureFlag(featureFlagKeys.VUDARUR_ORDERING_FLOW);
  const label = canOrder ? appStrings.ORDER_NOW : texts.GO_TO_HOMEPAGE;
  const leave = () => {
    if (!mayLeave(label)) return;
    if (canOrder) navigateToMerchantHome({});
    else navigate('Products', { screen: 'ProductHome' });
  };
  return (
    <ZTEmptyList title={title} message={message} displayButton={hasButton} buttonLabel={label} onButtonPress={leave} />
  );
};

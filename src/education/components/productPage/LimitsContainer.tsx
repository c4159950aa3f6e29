import { useWindowDimensions, View } from 'react-native';
import { LedraLimit } from '@/credit/components/LedraLimit';
import { MyLedraDashboard } from '@/credit/rules/content/dashboard';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { LimitInfo } from '@/education/rules/productSections';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const ids = walletOnboardingTestIds.LIMITS_CONTAINER;

interface LimitsContainerProps {
  limitInfo: LimitInfo;
  showDuridu?: boolean;
  screenName?: string;
}

/** How much a store can borrow. */
export const LimitsContainer = ({
  limitInfo: { vudarurEnabled, vudarurLimit, duriduEnabled, duriduLimit, loading },
  showDuridu = true,
  screenName,
}: LimitsContainerProps) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  if (loading) return <SkeletonLoader width={width - 2 * 14} customContainerStyles={styles.loader} />;
  const look = { displayMaxLimit: false, screenName };
  const { vudarur, duridu } = MyLedraDashboard;
  return (
    <View style={styles.limits} {...getID(ids.LIMITS_CONTAINER)}>
      {vudarurEnabled ? (
        <LedraLimit
          {...look}
          type={vudarur}
          amount={vudarurLimit}
          hasTwoLimits={showDuridu}
          testID={ids.VUDARUR_LIMIT}
        />
      ) : null}
      {duriduEnabled && showDuridu ? (
        <LedraLimit
          {...look}
          type={duridu}
          amount={duriduLimit}
          hasTwoLimits={vudarurEnabled}
          testID={ids.DURIDU_LIMIT}
        />
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  loader: { height: 84, borderRadius: 12 },
  limits: {
    flexDirection: 'row',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.surface,
  },
}));

import { Text, View } from 'react-native';
import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ClaimedReward, StoreReward } from '@/contract/records/club';
import { useStoredRecord } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { texts } from '@/rewards/storeRewards/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardRow } from '@/ui/styles/cardEdge';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** A reward, with a button that leads to its code. */
export const RewardItem = ({ description = '', ...reward }: StoreReward) => {
  const styles = useStyles();
  const stored = useStoredRecord<ClaimedReward>(storageKeys.CLAIMED_REWARD);
  const claimedReward = Object.keys(stored).length ? stored : reward.claimedReward;
  const name = description.replace('Hour', 'Hours');
  const open = () => {
    setTTIStartTime({ key: storageKeys.TTI_START_REDEEM_VOUCHER });
    navigate('RedeemReward', { ...reward, description: name, claimedReward });
  };
  return (
    <View style={styles.card}>
      <View style={styles.badge}>
        <FAIcon icon="wifi" size={20} color={styles.icon.color} />
      </View>
      <View style={styles.seam} />
      <View style={styles.body}>
        <Text style={styles.name}>{name}</Text>
        <ZTButton
          label={claimedReward ? texts.VIEW : texts.REDEEM}
          onPress={open}
          buttonStyles={styles.button}
          textStyles={styles.label}
          buttonTestID="reward-item-btn"
        />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardRow(theme), backgroundColor: theme.highlight },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: theme.iconLightBG,
  },
  icon: { color: theme.primaryBase },
  seam: { alignSelf: 'stretch', borderLeftWidth: 2, borderStyle: 'dashed', borderColor: theme.borderPrimary },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, flex: 1, color: theme.textHigh },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 20,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: theme.primaryBase,
  },
  label: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textPrimary },
}));

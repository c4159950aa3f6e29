import { memo } from 'react';
import { Text, View } from 'react-native';
import { MissionRewardTypes } from '@/contract/missions';
import type { Numeric } from '@/contract/records/values';
import { appStrings } from '@/core/appStrings';
import { parseJSONObjectString } from '@/core/values/json';
import { getShortPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import type { WonReward } from '@/rewards/wheel/requests/turnMission';
import { texts } from '@/rewards/wheel/texts';
import { ZTImage } from '@/ui/components/ZTImage';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { RedirectButtons, type WaysOn } from './RedirectButtons';
import { useResultStyles } from './resultStyles';
import { VoucherCard, type WonVoucher } from './VoucherCard';

const { FMCG_PROMO, REBATE, PHYSICAL_ITEM } = MissionRewardTypes;

const wonWords = ({ type, name }: WonReward, pesos: number) => {
  if (type === FMCG_PROMO) return texts.NAKAPANALO_KA_NG_SUPER_DEALS;
  if (type === PHYSICAL_ITEM && name)
    return `${texts.NAKAPANALO_KA_NG} ${name}! ${texts.ITO_IDEDELIVER_SAYO_SA_MADALING_PANAHON}`;
  return type === REBATE && pesos ? `${[texts.NAKAPANALO_KA_NG, getShortPesos(pesos), texts.TOKARA].join(' ')}!` : '';
};

/** Shows the prize that the owner has won. */
export const Congratulations = memo(({ reward, ...ways }: WaysOn & { reward: WonReward }) => {
  const styles = useStyles();
  const shared = useResultStyles();
  const { type, image, name, redirect, referenceId, buttonLabel } = reward;
  // If the service sends no details of the prize, only the prize's name and picture are shown.
  const meta = parseJSONObjectString<WonVoucher & { rebate_amount: Numeric }>(reward.meta);
  const words = wonWords(reward, toNumber(meta.rebate_amount));
  const follow = () => ways.leave(redirect);
  return (
    <View style={shared.result}>
      <ZTIcons icon={illustrationNames.MISSION_REWARDS} width={126} height={80} />
      <Text style={shared.title} accessibilityRole="header">
        {texts.CONGRATULATIONS}
      </Text>
      {words ? <Text style={shared.text}>{words}</Text> : null}
      {type === FMCG_PROMO && (meta.promo_code || meta.promo_value || meta.promo_description) ? (
        <VoucherCard meta={meta} rewardImage={image} onPress={follow} />
      ) : (
        <View style={styles.frame}>
          <ZTImage source={{ uri: image }} customStyles={styles.picture} />
          <Text style={styles.name}>{name}</Text>
        </View>
      )}
      {referenceId ? <Text style={shared.note}>{`${appStrings.REFERENCE_NUMBER} ${referenceId}`}</Text> : null}
      <RedirectButtons {...ways} cta1label={buttonLabel} onPress={follow} />
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '56%',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.colorBGTextHigh,
  },
  picture: { width: 104, height: 104 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, textAlign: 'center', color: theme.lightBGHigh },
}));

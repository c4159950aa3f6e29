import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { updateNudgeTexts as texts } from '@/account/updateNudgeTexts';
import { click_button } from '@/analytics/events/popups';
import { view_CRM_banner } from '@/analytics/events/promotions';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { Pressable } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openStorePage } from './openStorePage';

export const UPDATE_NUDGE_TYPES = { ALL: 1, URGENT: 2, BASIC: 3, TAG: 4 } as const;
type NudgeType = (typeof UPDATE_NUDGE_TYPES)[keyof typeof UPDATE_NUDGE_TYPES];

const { ALL, URGENT, BASIC, TAG } = UPDATE_NUDGE_TYPES;

const outdated = { [ALL]: 'Outdated_nudge_1', [URGENT]: 'Outdated_nudge_2', [BASIC]: 'Outdated_nudge_3' };

const useStyles = createStyles((theme) => ({
  card: {
    padding: 12,
    gap: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  line: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  button: customStyles.smallOrangeButton.buttonStyles({ appTheme: theme, customStyles: { alignSelf: 'flex-start' } }),
  label: customStyles.smallOrangeButton.textStyles({ appTheme: theme }),
  sign: { color: theme.colorBGTextHigh },
  urgent: { color: theme.errorText },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: theme.primaryBG,
  },
  tagWords: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textPrimary },
}));

interface Props {
  type: NudgeType;
  screenName: string;
  merchantID?: string;
}

/** Asks the owner to update the app, or says that the app is up to date. */
export const UpdateNudge = ({ type, screenName, merchantID = '' }: Props) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const [hasUpdate] = useState(() => keyValueStore.get(storageKeys.SHOULD_APP_UPDATE) === 'true');
  const [isOpening, setOpening] = useState(false);

  useEffect(() => {
    if (type === TAG || (type !== ALL && !hasUpdate)) return;
    view_CRM_banner().runViewCRMBannerEvent({
      merchant_id: merchantID,
      current_screen_name: screenName,
      banner_id: hasUpdate ? outdated[type] : 'Updated_nudge_1',
    });
  }, []);

  if (!isFeatureEnabled(flags, featureFlagKeys.ESERVICES) || (!hasUpdate && type !== ALL)) return null;
  if (type === TAG) {
    return (
      <View style={styles.tag}>
        <Text style={styles.tagWords}>{`${texts.CTA_LABEL_1}!`}</Text>
      </View>
    );
  }

  const label = type === BASIC ? texts.CTA_LABEL_2 : texts.CTA_LABEL_1;
  const sign = (icon: string) => <FAIcon icon={icon} size={16} color={styles.sign.color} />;
  const update = async () => {
    setOpening(true);
    click_button({ parameters: { 'Button Name': label, current_screen_name: screenName } });
    await openStorePage();
    setOpening(false);
  };

  if (!hasUpdate) {
    return (
      <View style={styles.card}>
        <ZTIcons icon={illustrationNames.SUCCESS} />
        <Text style={styles.title} numberOfLines={2}>
          {texts.UPDATED_TITLE}
        </Text>
        <Text style={styles.line}>{texts.UPDATED_SUBTITLE}</Text>
      </View>
    );
  }
  return (
    <Pressable style={styles.card} onPress={update}>
      {type !== BASIC && <ZTIcons icon={illustrationNames.IN_APP_ALERT} />}
      {type === URGENT && <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={24} color={styles.urgent.color} />}
      <Text style={styles.title} numberOfLines={2}>
        {type === BASIC ? texts.UPDATE_MERCHANT_HOME_TITLE : texts.UPDATE_TITLE}
      </Text>
      {type === ALL && texts.UPDATE_SUBTITLE.map((line) => <Text key={line} style={styles.line}>{`• ${line}`}</Text>)}
      <ZTButton
        label={label}
        onPress={update}
        buttonStyles={styles.button}
        textStyles={styles.label}
        iconComponent={type === BASIC && sign(iconNames.ARROW_RIGHT)}
        rightIconComponent={type !== BASIC && sign(iconNames.CHEVRON_RIGHT)}
      />
      <LoadingModal show={isOpening} />
    </Pressable>
  );
};

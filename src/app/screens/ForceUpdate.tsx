import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { openStorePage } from '@/account/components/openStorePage';
import { texts } from '@/account/texts';
import { click_button } from '@/analytics/events/popups';
import { view_screen } from '@/analytics/screenHistory';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.surface },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.textHigh },
  hint: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  button: { margin: 14 },
}));

const screenName = screenNames.ForceUpdate;

/** Shown instead of the app if this build is too old. The owner can only open the app store. */
export const ForceUpdate = () => {
  const styles = useStyles();
  useEffect(() => view_screen({ screenName, parameters: { current_screen_name: screenName } }), []);
  const [isOpening, setOpening] = useState(false);
  const update = async () => {
    setOpening(true);
    click_button({ parameters: { button_name: ButtonNames.UPDATE_APP, current_screen_name: screenName } });
    await openStorePage();
    setOpening(false);
  };
  return (
    <ScreenFrame style={styles.ground}>
      <View style={styles.content}>
        <ZTIcons icon={illustrationNames.IN_APP_ALERT} />
        <Text style={styles.title}>{`${texts.UPDATE_YOUR} ${envConfig.app} ${appStrings.APP}`}</Text>
        <Text style={styles.hint}>{texts.APP_UPDATE_SUB_TEXT(envConfig.app)}</Text>
      </View>
      <LargeButton label={texts.I_UPDATE_ANG_APP} onPress={update} isLoading={isOpening} buttonStyles={styles.button} />
    </ScreenFrame>
  );
};

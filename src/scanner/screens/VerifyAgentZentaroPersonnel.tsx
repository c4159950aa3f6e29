import { useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRTypes } from '@/contract/scanner';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { isNonEnglish } from '@/core/texts';
import { getTitle } from '@/scanner/rules/getTitle';
import { verifyAgentTexts as texts } from '@/scanner/verificationTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconDisc } from '@/ui/components/IconDisc';
import { PageHeading } from '@/ui/components/PageHeading';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.verifyActivity.VerifyAgentActivity;

const ways = {
  agent: { icon: iconNames.ID_CARD, qrUseCase: QRTypes.PERSONNEL_VERIFICATION },
  ledra: { icon: iconNames.FILE_LINES, qrUseCase: QRTypes.LEDRA_BILL },
} as const;

/** The owner chooses what to verify: a visitor or a bill. */
const VerifyAgentZentaroPersonnel = ({ route: { params }, navigation }: ScreenProps<'VerifyAgentZentaroPersonnel'>) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);

  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    screenName,
    startTime: params.startTime ?? getCurrentTime(),
    componentName: ttiComponentNames.VERIFY_ACTIVITY.VerifyAgentActivity,
  });

  /** Always leads to the account tab, because a link can open this screen from anywhere. */
  const onPressBack = () => navigate('Account', { screen: 'AccountHome' });
  useBackHandler({ onPressBack });

  const scan = (qrUseCase: (typeof ways)[keyof typeof ways]['qrUseCase']) => {
    click_button({ parameters: { 'Button Name': ButtonNames.SCAN_AGENT_QR, current_screen_name: screenName } });
    navigation.navigate('UniversalScannerStack', {
      screen: 'ScanQRCode',
      params: { startTime: getCurrentTime(), qrUseCase },
    });
  };

  return (
    <SimpleTemplate screenName={screenName} showCartButton={false} onPressBack={onPressBack}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />}
          title={getTitle(flags, texts.headerText)}
          text={isNonEnglish() ? texts.subText : undefined}
        />
        <View style={styles.rows}>
          {texts.BUTTONS.map(({ type, title, subtitle }) => (
            <TouchableOpacity
              key={type}
              style={styles.row}
              onPress={() => scan(ways[type].qrUseCase)}
              accessibilityRole="button"
              {...getID(`verify-${type}-btn`)}
            >
              <IconDisc icon={ways[type].icon} size={48} />
              <View style={styles.words}>
                <Text style={styles.name}>{title}</Text>
                {isNonEnglish() && <Text style={styles.note}>{subtitle}</Text>}
              </View>
              <FAIcon icon={iconNames.RIGHT_ARROW} size={20} color={styles.note.color} />
            </TouchableOpacity>
          ))}
        </View>
      </ScrollView>
    </SimpleTemplate>
  );
};

export default VerifyAgentZentaroPersonnel;

const useStyles = createStyles((theme) => ({
  content: { alignItems: 'center', paddingTop: 8, paddingBottom: 24, paddingHorizontal: 14 },
  rows: { alignSelf: 'stretch', gap: 8, marginTop: 24 },
  row: { ...cardRow(theme), minHeight: 72 },
  words: { flex: 1 },
  name: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));

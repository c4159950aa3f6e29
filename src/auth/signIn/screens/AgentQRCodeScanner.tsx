import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useQrLogin } from '@/auth/signIn/requests/useQrLogin';
import { readAgentCode } from '@/auth/signIn/rules/agentCode';
import { signInTexts as texts } from '@/auth/signInTexts';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useIsScreenFocused } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { CameraPreview, useCameraPermission } from '@/platform/views/camera';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

/** Signs a store in with the QR code that a field agent shows. */
const AgentQRCodeScanner = ({ route, navigation }: ScreenProps<'AgentQRCodeScanner'>) => {
  const { mobileNumber } = route.params;
  const styles = useStyles();
  const isFocused = useIsScreenFocused();
  const { isGranted, ask } = useCameraPermission();
  // A ref, not a state, because the camera may read the code again before the next render.
  const isScanned = useRef(false);
  const [isLoading, setLoading] = useState(false);
  const [problem, setProblem] = useState<{ title: string; text?: string }>();
  const setError = (text: string) => setProblem({ title: texts.HINDI_MA_VERIFY_ANG_QR_CODE, text });

  const askForCamera = async () => {
    const { granted } = await ask();
    if (!granted) setProblem({ title: appStrings.CAMERA_NOT_AVAILABLE, text: envConfig.DEFAULT_PERMISSIONS_MESSAGE });
  };
  useEffect(() => {
    if (isGranted === false) askForCamera();
  }, [isGranted]);

  const logIn = useQrLogin({
    mobileNumber,
    onSignedIn: () =>
      navigation.navigate('MPINStack', {
        screen: 'MPinHandler',
        params: { mobile: mobileNumber, isLoginFlow: true },
      }),
    onFailed: (reason) => {
      setLoading(false);
      setError(reason);
    },
  });

  const onIdentifyingQRCode = (text: string) => {
    try {
      const agent = readAgentCode(text);
      if (!agent) return setError(texts.INVALID_CODE);
      setLoading(true);
      logIn(agent.code, agent.username);
    } catch {
      setError(texts.MAY_ERROR_SA_PAGBASA_NG_QR_CODE);
    }
  };

  const onCodeScanned = (codes: readonly { value: string }[]) => {
    const [first] = codes;
    if (!first) return setError(texts.No_QR_CODE_SCANNED);
    if (isScanned.current) return;
    isScanned.current = true;
    if (first.value.trim()) onIdentifyingQRCode(first.value);
    else setError(texts.INVALID_DATA);
  };

  const tryAgain = () => {
    isScanned.current = false;
    setProblem(undefined);
    if (!isGranted) askForCamera();
  };

  return (
    <SimpleTemplate screenName={screenNames.AgentQRCodeScanner} showCartButton={false}>
      <View style={styles.content}>
        <Text style={styles.title}>{texts.AGENT_CODE_TITLE}</Text>
        <Text style={styles.hint}>{texts.MOVE_THE_CAMERA_SLIGHTLY}</Text>
        <View style={styles.frame}>
          {isGranted && isFocused && !problem && (
            <CameraPreview
              style={styles.camera}
              onCodeScanned={onCodeScanned}
              onUnavailable={() => setProblem({ title: appStrings.CAMERA_NOT_AVAILABLE })}
            />
          )}
        </View>
      </View>
      {problem && (
        <View style={styles.foot}>
          <View style={styles.error} accessibilityRole="alert">
            <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={24} color={styles.errorText.color} />
            <View style={styles.errorTexts}>
              <Text style={styles.errorTitle}>{problem.title}</Text>
              {problem.text && <Text style={styles.errorText}>{problem.text}</Text>}
            </View>
          </View>
          <LargeButton label={appStrings.TRY_AGAIN} onPress={tryAgain} buttonTestID="agent-qr-try-again-btn" />
          <LargeButton isPlain label={appStrings.CANCEL} onPress={navigation.goBack} />
        </View>
      )}
      <LoadingModal show={isLoading} message={texts.SIGNING_UP} />
    </SimpleTemplate>
  );
};

export default AgentQRCodeScanner;

const useStyles = createStyles((theme) => ({
  content: { ...Containers.columnStartCenter, flex: 1, paddingHorizontal: 20 },
  title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
  hint: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  frame: {
    width: '100%',
    maxWidth: 320,
    height: 320,
    flexShrink: 1,
    marginTop: 20,
    overflow: 'hidden',
    borderRadius: 24,
    borderWidth: 2,
    borderColor: theme.primaryLight,
    backgroundColor: theme.highlight,
  },
  camera: { flex: 1 },
  foot: { gap: 8, padding: 20, paddingBottom: 8 },
  error: {
    ...Containers.rowStartCenter,
    gap: 12,
    alignSelf: 'center',
    width: '90%',
    marginBottom: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.lightNegativeBG,
  },
  errorTexts: { flex: 1 },
  errorTitle: { ...Typography.boldText, ...TextSize.text, color: theme.negativeText },
  errorText: { ...Typography.regularText, ...TextSize.row, color: theme.negativeText },
}));

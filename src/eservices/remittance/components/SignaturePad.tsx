import { useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { usePending } from '@/core/usePending';
import { keepPicture } from '@/eservices/remittance/requests/pictures';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { recordError } from '@/platform/vendors/crashReports';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useLandscape } from '@/ui/hooks/useLandscape';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTModal } from '@/ui/modals/ZTModal';
import { Toast } from '@/ui/overlays/Toast';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';

interface SignaturePadProps {
  screenName: string;
  /** Runs if the customer leaves without signing. */
  onBackClicked: () => void;
  /** Gets the URL of the signature's picture. */
  onSignatureSuccessCallback: (path: string) => void;
}

const pointOf = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
  `${Math.round(locationX)} ${Math.round(locationY)}`;

/** A full screen in landscape, on which a customer signs. */
export const SignaturePad = ({ screenName, onBackClicked, onSignatureSuccessCallback }: SignaturePadProps) => {
  const styles = useStyles();
  const [strokes, setStrokes] = useState<readonly string[]>([]);
  const drawing = useRef<Svg>(null);
  const { pending, waitFor } = usePending();
  useLandscape();
  useBackHandler({ onPressBack: onBackClicked });

  const save = () =>
    waitFor('signature', async () => {
      try {
        const picture = await new Promise<string>((resolve) => drawing.current?.toDataURL(resolve));
        onSignatureSuccessCallback(await keepPicture(`data:image/png;base64,${picture}`));
      } catch (error) {
        recordError(error);
        Toast({ message: texts.SIGNATURE_NOT_SAVED });
      }
    });
  return (
    <ZTModal onCloseModal={null} onRequestClose={onBackClicked} wrapperStyles={styles.layer}>
      <OrderTemplate headerTitle={texts.SIGN_HERE} screenName={screenName} onPressHeaderBack={onBackClicked}>
        <View
          style={styles.pad}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          // Begin with a very short line, so that a tap draws a point.
          onResponderGrant={(event) => setStrokes((before) => [...before, `M${pointOf(event)}h.01`])}
          onResponderMove={(event) =>
            setStrokes((before) => [...before.slice(0, -1), `${before.at(-1)}L${pointOf(event)}`])
          }
          testID="signature-pad"
        >
          <View style={styles.drawing}>
            <Svg ref={drawing} width="100%" height="100%">
              {/* Without a background, the dark signature would be invisible on a dark screen. */}
              <Path d="M0 0h4000v4000H0z" fill={styles.pad.backgroundColor} />
              {strokes.map((stroke, index) => (
                <Path
                  key={index}
                  d={stroke}
                  stroke={styles.ink.color}
                  strokeWidth={7}
                  strokeLinecap="round"
                  strokeLinejoin="round"
                  fill="none"
                />
              ))}
            </Svg>
          </View>
        </View>
        <View style={styles.buttons}>
          <LargeButton
            label={appStrings.CLEAR}
            onPress={() => setStrokes([])}
            isPlain
            iconComponent={<FAIcon icon={iconNames.ROTATE_RIGHT} size={18} color={styles.clear.color} />}
            buttonStyles={styles.button}
            maxFontSizeMultiplier={1.3}
            buttonTestID="signature-clear-btn"
          />
          <LargeButton
            label={appStrings.CONTINUE}
            onPress={save}
            isDisabled={!strokes.length}
            isLoading={pending !== ''}
            buttonStyles={styles.button}
            maxFontSizeMultiplier={1.3}
            buttonTestID="signature-continue-btn"
          />
        </View>
      </OrderTemplate>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: theme.surface },
  pad: {
    flex: 1,
    marginHorizontal: 14,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.colorBGTextHigh,
  },
  drawing: { flex: 1, pointerEvents: 'none' },
  ink: { color: theme.lightBGHigh },
  clear: { color: theme.primaryBase },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 12, paddingHorizontal: 14 },
  button: { width: '48%' },
}));

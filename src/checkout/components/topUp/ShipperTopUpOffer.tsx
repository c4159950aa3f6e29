import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { testIds } from '@/checkout/testIds';
import { topUpTexts as texts } from '@/checkout/topUpTexts';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { dispatch } from '@/core/state/store';
import { shipperTopUpVisibility, shipperTopUpVisibilitySlice } from '@/rewards/state/shipperTopUpVisibilitySlice';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { ShipperTopUpSuccessModal } from './ShipperTopUpSuccessModal';
import { TokaraInput } from './TokaraInput';
import type { ShipperTopUp } from './useShipperTopUp';

const hide = () => {
  dispatch(shipperTopUpVisibility(false));
};

/**
 * Offers coins that the owner can buy from the rider with cash. The offer ends after a successful request, or when the
 * owner leaves the screen.
 */
export const ShipperTopUpOffer = ({ topUp }: { topUp: ShipperTopUp }) => {
  const styles = useStyles();
  const isOffered = useSelector(shipperTopUpVisibilitySlice.selectors.all);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => hide, []);
  if (!isOffered) return null;
  if (isOpen)
    return <TokaraInput onRequestTopUp={topUp.onRequestTopUp} onFocus={topUp.begin} isLoading={topUp.isRequesting} />;
  return (
    <View style={styles.card}>
      <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={32} height={32} />
      <View style={styles.words}>
        <Text style={styles.title}>{texts.TOP_UP_WITH_RIDER}</Text>
        <Text style={styles.text}>{texts.CASH_FOR_COINS}</Text>
      </View>
      <ZTButton
        label={appStrings.TOP_UP}
        onPress={() => setIsOpen(true)}
        buttonStyles={styles.button}
        textStyles={styles.buttonText}
        buttonTestID={testIds.ORDER_SUCCESS_SCREEN.TOP_UP}
      />
    </View>
  );
};

export const ShipperTopUpResult = ({ topUp }: { topUp: ShipperTopUp }) =>
  topUp.result ? (
    <ShipperTopUpSuccessModal
      isSuccess={topUp.result === 'made'}
      isNotKnown={topUp.result === 'notKnown'}
      onCloseModal={() => {
        if (topUp.result === 'made') hide();
        topUp.closeResult();
      }}
      onRequestTopUp={topUp.tryAgain}
      screenName={screenNames.OrderCompleteActivity}
    />
  ) : null;

const useStyles = createStyles((theme) => ({
  card: { ...cardRow(theme), padding: 14 },
  words: { flex: 1 },
  title: { ...Typography.titleText, ...TextSize.row, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  button: {
    ...Containers.columnCenterCenter,
    height: 44,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: theme.primaryBase,
  },
  buttonText: { ...Typography.boldText, fontSize: 14, lineHeight: 22, color: theme.primaryBase },
}));

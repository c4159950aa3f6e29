import { useEffect, useRef, useState } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { useClickCRMBanner, view_CRM_banner } from '@/analytics/events/promotions';
import { testIds } from '@/checkout/testIds';
import { topUpTexts as texts } from '@/checkout/topUpTexts';
import { bannerTypes } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { appStrings } from '@/core/appStrings';
import { toAmountEntry } from '@/core/values/typedAmount';
import { focusField } from '@/platform/device/keyboard';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TokaraInputProps {
  bannerImage?: string;
  onRequestTopUp: (amount: string) => void;
  onFocus?: () => void;
  isLoading?: boolean;
  /** The service's suggestion to buy coins. The app shows this form because of it. Events report its name. */
  nextActionNudge?: MarketingToolRecord;
  customStyles?: StyleProp<ViewStyle>;
}

const current_screen_name = screenNames.OrderCompleteActivity;
const banner_type = bannerTypes.TOKARA_TOPUP;

/** Asks the owner how many coins they want to buy from the rider. They pay the rider in cash. */
export const TokaraInput = ({
  bannerImage,
  onRequestTopUp,
  onFocus,
  isLoading,
  nextActionNudge: { name: banner_id } = {},
  customStyles,
}: TokaraInputProps) => {
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  const [amount, setAmount] = useState('');
  const { runClickCRMBannerEvent } = useClickCRMBanner();
  useEffect(() => {
    view_CRM_banner().runViewCRMBannerEvent({ banner_id, current_screen_name, otherParams: { banner_type } });
  }, []);
  const submit = () => {
    runClickCRMBannerEvent({ banner_id, otherParams: { banner_type, current_screen_name } });
    onRequestTopUp(amount);
  };
  return (
    <TouchableOpacity
      style={[styles.card, customStyles]}
      onPress={() => focusField(input.current)}
      activeOpacity={1}
      accessible={false}
    >
      {bannerImage ? <ZTImage source={{ uri: bannerImage }} customStyles={styles.banner} /> : null}
      <ZTTextInput
        ref={input}
        value={amount}
        onChangeText={(text) => setAmount(toAmountEntry(text))}
        onFocus={onFocus}
        label={texts.ENTER_TOPUP_AMOUNT}
        placeholder={appStrings.AMOUNT}
        keyboardType="phone-pad"
        leftComponent={() => (
          <View style={styles.coin}>
            <ZTCoin width={24} height={24} />
          </View>
        )}
        rightComponent={() => (
          <ZTButton
            label={appStrings.SEND}
            onPress={submit}
            isDisabled={!amount}
            isLoading={isLoading}
            buttonStyles={styles.button}
            textStyles={[styles.buttonText, !amount && styles.buttonTextOff]}
            buttonTestID={testIds.ORDER_SUCCESS_SCREEN.TOP_UP_SUBMIT}
          />
        )}
        textInputID={testIds.ORDER_SUCCESS_SCREEN.TOP_UP_AMOUNT}
      />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 8, padding: 14, paddingBottom: 0 },
  banner: { width: '100%', aspectRatio: 360 / 151, borderRadius: 8 },
  coin: { marginRight: 8 },
  button: { ...Containers.columnCenterCenter, minWidth: 72, height: 44 },
  buttonText: { ...Typography.boldText, fontSize: 14, lineHeight: 22, color: theme.lightBGHighlight },
  buttonTextOff: { color: theme.lightBGDisabled },
}));

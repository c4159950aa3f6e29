import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { customStyles } from '@/ui/styles/customStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const { largeButton, largeButtonBorder, smallOrangeButton } = customStyles;

export const Buttons = () => {
  const appTheme = useTheme();
  const large = {
    buttonStyles: largeButton.buttonStyles({ appTheme }),
    textStyles: largeButton.textStyles({ appTheme }),
  };
  const outlined = {
    buttonStyles: largeButtonBorder.button({ appTheme }),
    textStyles: largeButtonBorder.buttonText({ appTheme }),
  };
  return (
    <>
      <Sample name="largeButton">
        <ZTButton label="Checkout" {...large} buttonTestID="checkout" />
        <ZTButton label="Ipadala ang kahilingan para madagdagan ang credit limit mo" {...large} />
        <ZTButton
          label="Try again"
          iconComponent={<FAIcon icon={iconNames.ROTATE_RIGHT} size={20} color={appTheme.colorBGTextHigh} />}
          {...large}
        />
      </Sample>
      <Sample name="disabled, loading">
        <ZTButton label="Checkout" isDisabled {...large} />
        <ZTButton label="Checkout" isLoading {...large} />
      </Sample>
      <Sample name="largeButtonBorder">
        <ZTButton label="Mag-top up" {...outlined} />
        <ZTButton label="Mag-top up" isDisabled {...outlined} />
        <ZTButton label="Mag-top up" isLoading {...outlined} />
      </Sample>
      <Sample name="smallOrangeButton">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <ZTButton
            label="Add"
            buttonStyles={smallOrangeButton.buttonStyles({ appTheme })}
            textStyles={smallOrangeButton.textStyles({ appTheme })}
          />
          <ZTButton
            label="Add"
            isLoading
            buttonStyles={smallOrangeButton.buttonStyles({ appTheme })}
            textStyles={smallOrangeButton.textStyles({ appTheme })}
          />
        </View>
      </Sample>
    </>
  );
};

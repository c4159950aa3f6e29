import { useState } from 'react';
import { Text, View } from 'react-native';
import { showAlert } from '@/platform/messages/alert';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { NetworkErrorModal } from '@/ui/modals/NetworkErrorModal';
import { ZTModal } from '@/ui/modals/ZTModal';
import { Toast } from '@/ui/overlays/Toast';
import { customStyles } from '@/ui/styles/customStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const { ztDialog, largeButton } = customStyles;

export const Dialogs = () => {
  const appTheme = useTheme();
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const button = {
    buttonStyles: largeButton.buttonStyles({ appTheme }),
    textStyles: largeButton.textStyles({ appTheme }),
  };
  return (
    <>
      <Sample name="Dialogs">
        {['ZTModal', 'ErrorModal', 'LoadingModal', 'NetworkErrorModal'].map((name) => (
          <ZTButton key={name} label={name} onPress={() => setOpen(name)} {...button} />
        ))}
      </Sample>
      <Sample name="showAlert">
        <ZTButton label="Alert" onPress={() => showAlert('Naputol ang koneksyon', 'Subukan ulit.')} {...button} />
      </Sample>
      <Sample name="Toast">
        <ZTButton
          label="Toast"
          onPress={() => Toast({ message: 'Na-save na ang numero ng suki mo.', kind: 'good' })}
          {...button}
        />
      </Sample>
      <ZTModal isVisible={open === 'ZTModal'} onCloseModal={close} hasContainer>
        <View style={ztDialog.container({ appTheme })}>
          <Text style={ztDialog.title({ appTheme, hasLogo: false })}>Aalis ka na ba?</Text>
          <Text style={ztDialog.subtitle({ appTheme })}>Hindi pa naka-link ang bangko mo.</Text>
          <View style={ztDialog.buttonContainer({ isVerticalButtons: true })}>
            <ZTButton label="I-link ang bangko" onPress={close} {...button} />
          </View>
        </View>
      </ZTModal>
      <ErrorModal
        isError={open === 'ErrorModal'}
        errorMsg={{ errorSubText: 'May 2 subok ka pa.' }}
        onPressCrossMark={close}
      />
      {open === 'NetworkErrorModal' ? <NetworkErrorModal title="Naputol ang koneksyon" onCloseModal={close} /> : null}
      <LoadingModal show={open === 'LoadingModal'} onCloseModal={close} />
    </>
  );
};

import { type ReactElement, useState } from 'react';
import { RecommendedOOSModal } from '@/catalog/components/quickAdd/RecommendedOOSModal';
import { iconNames } from '@/contract/names/iconNames';
import { cardCheckPath } from '@/contract/paths/cardChecks';
import { envConfig } from '@/core/settings/envConfig';
import { StoreNotActivatedModal } from '@/home/components/shortcuts/StoreNotActivatedModal';
import { ledraEntryConstants } from '@/home/rules/ledraEntryConstants';
import { servicesOrigin } from '@/platform/host/servicesOrigin';
import { SukiCreditStatusModal } from '@/storetools/components/history/SukiCreditStatusModal';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { sharedModals as modals } from '@/ui/modals/sharedModals';
import { Toast } from '@/ui/overlays/Toast';
import { customStyles } from '@/ui/styles/customStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { NotEnoughTokaraModal } from '@/wallet/components/NotEnoughTokaraModal';
import { WalletTopUpModal } from '@/wallet/components/WalletTopUpModal';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const steps = [
  'Pumunta sa QR mo at pindutin ang Cash out.',
  'Ilagay ang halaga at piliin ang bangko o e-wallet na tatanggap ng pera.',
  'Hintayin ang text na nagsasabing pumasok na ang pera.',
].map((text, index) => ({ number: index + 1, text }));

const reported = { isVisible: true, screenName: 'Gallery' };
const long = 'Kailangang naka-verify muna ang account mo at may limang order ka na sa loob ng tatlong buwan.';
const kape = { id: '1', trade_name: 'Kapehan 3-in-1 Original 20 g', format: 'packs of 30' };
const say = (message: string) => () => Toast({ message });

const NotActivated = ({ type, close }: { type: string; close: () => void }) => (
  <StoreNotActivatedModal
    data={{ eServiceType: type, category: 'TELCO' }}
    handleMainButton={close}
    handleSecondaryButton={close}
    handleCloseButton={close}
  />
);

const samples: Readonly<Record<string, (close: () => void) => ReactElement>> = {
  AcceptQRModal: (close) => (
    <modals.AcceptQRModal
      iconName={iconNames.CIRCLE_EXCLAMATION}
      title="Hindi ito QR ng Storeline"
      message="I-scan ang QR na kasama ng standee mo."
      primaryButtonText="I-scan ulit"
      handlePrimaryButton={close}
      handleSecondaryButton={close}
    />
  ),
  'AcceptQRModal, unlocked': (close) => (
    <modals.AcceptQRModal
      imageSource="unlock"
      title="Umorder muna para makuha ang QR mo"
      message={long}
      primaryButtonText="Umorder na"
      handlePrimaryButton={close}
      secondaryButtonText="Sa susunod na lang"
      handleSecondaryButton={close}
    />
  ),
  CartRemoveItemModal: (close) => (
    <modals.CartRemoveItemModal
      cartProduct={{ quantity: 3, productInfo: kape }}
      onConfirmRemove={close}
      onCancelRemove={close}
    />
  ),
  CashoutQRPhModal: (close) => (
    <modals.CashoutQRPhModal
      {...reported}
      title="Paano mag-cash out gamit ang QR"
      descriptions={steps}
      primaryButtonText="Magpatuloy"
      onClose={close}
    />
  ),
  ComingSoonModal: (close) => <modals.ComingSoonModal visible onCloseModal={close} />,
  ContinueToMessengerModal: (close) => (
    <modals.ContinueToMessengerModal
      visible
      message="Doon mo kami makakausap araw-araw, 7 AM hanggang 7 PM."
      onPress={close}
      onCloseModal={close}
    />
  ),
  CreditCardOTPModal: (close) => (
    <modals.CreditCardOTPModal
      bankProviderURL={`${servicesOrigin()}${cardCheckPath}${Date.now()}`}
      show
      onSuccessCreditCardOTP={() => {
        say('VERIFIED')();
        close();
      }}
      onFailedCreditCardOTP={() => {
        say('FAILED')();
        close();
      }}
    />
  ),
  DumbNoNetworkModal: (close) => <modals.DumbNoNetworkModal visible onCloseModal={close} />,
  InvoiceUnavailableModal: (close) => <modals.InvoiceUnavailableModal showModal onPress={close} onCloseModal={close} />,
  ItemOutOfStockModal: (close) => <modals.ItemOutOfStockModal visible onCloseModal={close} />,
  LinkBankAccountModal: (close) => <modals.LinkBankAccountModal handleCancel={close} handleLeave={close} />,
  LinkedBankStatusModal: (close) => (
    <modals.LinkedBankStatusModal
      iconName={iconNames.ARROWS_ROTATE}
      title="I-link ulit ang Bangko Uno account mo"
      message="Nag-expire na ang pagkaka-link nito."
      primaryButtonText="I-link ulit"
      handlePrimaryButton={close}
      handleSecondaryButton={close}
    />
  ),
  NoNetworkModal: (close) => <modals.NoNetworkModal visible onCloseModal={close} />,
  NoPhotoAccessModal: (close) => (
    <modals.NoPhotoAccessModal
      {...reported}
      message="Payagan ito sa settings para ma-save ang picture."
      handlePrimaryButton={close}
      handleSecondaryButton={close}
    />
  ),
  NotEnoughTokaraModal: (close) => <NotEnoughTokaraModal screenName="Gallery" showModal handleClose={close} />,
  NotQualifiedModal: (close) => (
    <modals.NotQualifiedModal
      {...reported}
      popupName="QRPHNotQualified"
      message={long}
      handlePrimaryButton={close}
      handleSecondaryButton={close}
    />
  ),
  RecommendedOOSModal: (close) => (
    <RecommendedOOSModal
      isVisible
      recommendedItems={[sampleProducts.withCoins, sampleProducts.discounted, sampleProducts.longName]}
      onCloseModal={close}
    />
  ),
  PasensyaOOSModal: (close) => <modals.PasensyaOOSModal visible subscribeProduct={close} onCloseModal={close} />,
  ProcessingQRModal: (close) => <modals.ProcessingQRModal isVisible onCloseModal={close} />,
  SevenAmDealsEndedModal: (close) => <modals.SevenAmDealsEndedModal visible setSevenAmDealsEndedModalVisible={close} />,
  UserAuthErrorModal: (close) => (
    <modals.UserAuthErrorModal
      titleText="Mali ang code"
      messageText="May 2 subok ka pa."
      showPrimaryBtn
      primaryBtnText="Subukan ulit"
      onPressPrimary={close}
      showSecondaryBtn
      secondaryBtnText="Gumamit ng ibang paraan"
      onPressSecondary={close}
      onClose={close}
    />
  ),
  StoreNotActivatedModal: (close) => <NotActivated type={envConfig.DB_TELCO} close={close} />,
  'StoreNotActivatedModal, credit': (close) => (
    <NotActivated type={ledraEntryConstants.PRODUCT_HOME_SCREEN} close={close} />
  ),
  SukiCreditStatusModal: (close) => (
    <SukiCreditStatusModal
      isVisible
      showXButton
      title="Bayad na si Ana"
      description="Wala na siyang utang sa tindahan mo."
      buttonText="OK"
      onClosePress={close}
    />
  ),
  WalletTopUpModal: (close) => <WalletTopUpModal showTopUpModal setShowTopUpModal={close} category="Gallery" />,
};

export const Modals = () => {
  const appTheme = useTheme();
  const [open, setOpen] = useState('');
  return (
    <>
      {Object.keys(samples).map((name) => (
        <Sample key={name} name="">
          <ZTButton
            label={name}
            onPress={() => setOpen(name)}
            buttonStyles={customStyles.smallOrangeButton.buttonStyles({ appTheme })}
            textStyles={customStyles.smallOrangeButton.textStyles({ appTheme })}
          />
        </Sample>
      ))}
      {samples[open]?.(() => setOpen(''))}
    </>
  );
};

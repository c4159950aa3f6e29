import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { type ModalStatus, nothingToTell } from '@/core/eServices/serviceStatus';
import { envConfig } from '@/core/settings/envConfig';
import { merchantTexts } from '@/eservices/merchantTexts';
import { getDataForStatusModal } from '@/eservices/rules/providers';
import { tapTexts as texts } from '@/eservices/tapTexts';
import { openLink } from '@/platform/links/openLink';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useTheme } from '@/ui/theme/themeContext';
import { storePage } from '@/ui/webPages/appLink';
import { openActivationPage } from './tap/openActivationPage';
import { runClosePopUpEvent, runPopUpButtonClickEvent } from './tap/popupEvents';

interface EServiceMerchantStatusModalProps {
  eServiceType: string;
  /** The kind of product that the provider sells. The texts for load and for games differ. */
  serviceCategory?: string;
  screenName: string;
  modalStatus: ModalStatus;
  /** Changes only the given fields of `modalStatus`. */
  setModalActiveStatus: (part: Partial<ModalStatus>) => void;
  /** If true, a store that has never ordered is told to place an order first. */
  checkOrders?: boolean;
  /** The use case that events report. */
  useCase?: string;
}

interface Content {
  popup: string;
  title: string;
  message: string;
  others?: Readonly<Record<string, unknown>>;
  /** A button that helps the owner to solve the problem. */
  way?: { label: string; go: () => void };
}

const contentOf = (status: ModalStatus, use_case?: string): Content | undefined => {
  const { SERVICE_PROVIDER_UNAVAILABLE: unavailable } = status;
  if (status.BLOCKED) {
    return { popup: popUpNames.MerchantItemBlockedPopUp, title: texts.BLOCKED, message: texts.BLOCKED_MESSAGE };
  }
  if (status.OFFLINE) {
    const [title, message] = [texts.SERVICE_UNAVAILABLE, texts.SERVICE_OFFLINE_MESSAGE];
    return { popup: popUpNames.NetworkOfflinePopUp, title, message };
  }
  if (status.FETCHU) {
    const message = envConfig.DEFAULT_APP_NOT_FOUND_ERROR;
    const way = { label: texts.INSTALL, go: () => void openLink(storePage(envConfig.FETCHU_PACKAGE)) };
    return { popup: popUpNames.InstallFetchuPopUP, title: texts.PARTNER_APP_MISSING, message, way };
  }
  if (!unavailable) return;
  const provider = unavailable.item?.name ?? '';
  const [title, message] = [texts.PROVIDER_UNAVAILABLE(provider), texts.PROVIDER_UNAVAILABLE_MESSAGE];
  return { popup: popUpNames.ServiceUnavailable, title, message, others: { use_case, provider } };
};

/** Explains why a provider can't be used now. */
export const EServiceMerchantStatusModal = ({
  eServiceType,
  serviceCategory,
  screenName,
  modalStatus,
  setModalActiveStatus,
  checkOrders,
  useCase,
}: EServiceMerchantStatusModalProps) => {
  const theme = useTheme();
  const { NOT_ACTIVATED: name } = modalStatus;
  const hide = () => setModalActiveStatus(nothingToTell);

  if (name) {
    const popup = popUpNames.ServiceItemNotActivated;
    const { hasZeroOrders, data } = getDataForStatusModal({ checkOrders, eServiceType, serviceCategory });
    const close = () => {
      runClosePopUpEvent(popup, screenName);
      hide();
    };
    const goOn = () => {
      runPopUpButtonClickEvent(popup, 'PRIMARY', screenName);
      hide();
      if (hasZeroOrders) return navigateToBuyLandingPage();
      openActivationPage();
    };
    const { IF_NO_ORDERS_1, IF_NO_ORDERS_2, IF_PLACED_ORDER } = merchantTexts;
    return (
      <Dialog
        onCloseModal={close}
        picture={<ZTIcons icon={String(data.imageSource ?? illustrationNames.UNLOCK)} />}
        title={merchantTexts.NOT_ACTIVATED}
        message={hasZeroOrders ? `${IF_NO_ORDERS_1} ${name.replace(' ', '\n')} ${IF_NO_ORDERS_2}` : IF_PLACED_ORDER}
        primary={{ label: hasZeroOrders ? appStrings.ORDER_NOW : appStrings.LEARN_MORE, onPress: goOn }}
        secondary={{ label: appStrings.CLOSE, onPress: close }}
      />
    );
  }

  const content = contentOf(modalStatus, useCase);
  if (!content) return null;
  const { popup, title, message, others, way } = content;
  const close = () => {
    runClosePopUpEvent(popup, screenName, others);
    hide();
  };
  const press = () => {
    runPopUpButtonClickEvent(popup, 'PRIMARY', screenName, others);
    close();
    way?.go();
  };
  return (
    <Dialog
      onCloseModal={close}
      picture={<FAIcon icon={iconNames.CIRCLE_XMARK} size={60} color={theme.negativeBase} />}
      title={title}
      message={message}
      primary={{ label: way?.label ?? appStrings.OK, onPress: press }}
    />
  );
};

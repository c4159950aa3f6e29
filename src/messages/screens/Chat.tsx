import { useState } from 'react';
import { View } from 'react-native';
import { click_button, click_popup_button, view_popup } from '@/analytics/events/popups';
import { FBM_PACKAGE_NAME, messengerShortLink } from '@/contract/messengers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useScreenReturn } from '@/core/screenFocus';
import { isBrivo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { chatTexts as texts } from '@/messages/chatTexts';
import { linkRequest, type MessengerAccount, useGetFBAccountDetails } from '@/messages/requests/messengerAccount';
import { featureTestIds } from '@/messages/testIds';
import { openLinkOrStorePage } from '@/platform/links/openLink';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ContinueToMessengerModal } from '@/ui/modals/ContinueToMessengerModal';
import { Dialog } from '@/ui/modals/Dialog';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.ChatHomeActivity;
const ids = featureTestIds.CHAT_HOME_SCREEN;

const openChat = (link = envConfig.DEFAULT_FBM_MESSENGER_DEEPLINK) =>
  openLinkOrStorePage(link, { scheme: envConfig.MESSENGER_SCHEME, packageName: FBM_PACKAGE_NAME });

type Shown = 'continue' | 'linked' | 'notLinked';

/**
 * Opens the support chat in Messenger. An owner who comes from that chat can link their Messenger account to the
 * store.
 */
const Chat = ({ route: { params } }: ScreenProps<'Chat'>) => {
  const styles = useStyles();
  const [linked, setLinked] = useState<MessengerAccount>();
  /** The referral that this screen has already used. Each referral can be used only once. */
  const [settledReferral, settleReferral] = useState('');
  const [isLinking, setLinking] = useState(false);
  const [shown, show] = useState<Shown>();
  const close = () => show(undefined);

  const referral = params.params?.id ?? params.id ?? '';
  const waiting = referral !== settledReferral ? referral : '';
  const loaded = useGetFBAccountDetails({ referral: waiting !== '' });
  useScreenReturn(loaded.reload);
  const { first_name: name, chat_link } = linked ?? loaded.data ?? {};
  const isLinked = Boolean(linked ?? loaded.data?.fbid);
  const isPending = waiting !== '' && !isLinked;

  const refuse = () => {
    settleReferral(referral);
    show('notLinked');
  };
  const { postData } = useRestAPIs<MessengerAccount>({
    onCompleted: ({ success, data }) => {
      if (!success) return refuse();
      settleReferral(referral);
      setLinked(data ?? {});
      show('linked');
      view_popup({ parameters: { popup_name: 'Confirm FBM Link Success Pop Up', current_screen_name } });
    },
    onFailed: ({ isRefusal, text }) => (isRefusal ? refuse() : Toast({ message: text })),
    // Don't say that linking has failed. The service may have linked the account, although its answer didn't arrive.
    onTimeout: () => Toast({ message: texts.NO_ANSWER }),
  });

  const confirmLinking = async () => {
    setLinking(true);
    await postData(linkRequest(referral));
    setLinking(false);
  };
  const handleButtonPress = () => {
    const names = isLinked ? ButtonNames.CHAT_VIA_MESSENGER_LINKED : ButtonNames.CHAT_VIA_MESSENGER;
    const button_name = isPending ? ButtonNames.CONFIRM_LINKING : names;
    click_button({ parameters: { button_name, current_screen_name } });
    if (isBrivo()) openChat();
    else if (isPending) confirmLinking();
    else show('continue');
  };
  const handleChatButtonClicked = () => {
    click_popup_button({
      parameters: {
        popup_name: 'Continue to Messenger Pop Up',
        popup_button_type: 'Continue to Messenger',
        current_screen_name,
      },
    });
    // Open only URLs of Messenger, even if the service sends another URL.
    openChat(chat_link?.startsWith(`https:${messengerShortLink}`) ? chat_link : undefined);
    close();
  };

  const label = isPending ? texts.CONFIRM_LINKING : texts.CHAT_VIA_MESSENGER;
  const textId = isLinked ? (name ? ids.TEXT_LINKED : ids.TEXT_LINKED_NO_USER) : ids.TEXT_UNLINKED;
  const isLinkedShown = shown === 'linked';
  return (
    <SimpleTemplate headerTitle={appStrings.CHAT} screenName={current_screen_name} showCartButton={false}>
      <View style={styles.page}>
        <View testID={textId}>
          <PageHeading
            picture={<ZTIcons icon={illustrationNames.INTERACT_AGENTS} />}
            title={texts.NEED_HELP}
            text={isPending ? texts.LINK_THIS_ACCOUNT : texts.WE_ANSWER_IN_MESSENGER}
            emphasis={isLinked ? texts.YOU_ARE_LINKED : undefined}
          />
        </View>
        <LargeButton
          label={name ? `${texts.CONTINUE_AS} ${name}` : label}
          onPress={handleButtonPress}
          isLoading={waiting !== '' && loaded.status === 'loading'}
          iconComponent={<FAIcon icon={iconNames.FACEBOOK_MESSENGER} size={20} color={styles.icon.color} />}
          buttonStyles={styles.button}
          buttonTestID={ids.CHAT_BTN}
        />
      </View>
      <ContinueToMessengerModal
        visible={shown === 'continue'}
        message={texts.OPENS_MESSENGER}
        onPress={handleChatButtonClicked}
        onCloseModal={close}
      />
      <Dialog
        isVisible={isLinkedShown || shown === 'notLinked'}
        onCloseModal={close}
        picture={<ZTIcons icon={isLinkedShown ? illustrationNames.SUCCESS : illustrationNames.FAILED} />}
        title={isLinkedShown ? texts.LINKED_TITLE : texts.NOT_LINKED_TITLE}
        message={isLinkedShown ? texts.LINKED(name ?? '') : texts.NOT_LINKED}
        primary={{ label: appStrings.OK, onPress: close, buttonTestID: 'chat-linking-ok-btn' }}
      />
      <LoadingModal show={isLinking} message={texts.LINKING} />
    </SimpleTemplate>
  );
};

export default Chat;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, justifyContent: 'center', gap: 32, paddingHorizontal: 14, paddingBottom: 56 },
  button: { backgroundColor: theme.facebookBlue },
  icon: { color: theme.colorBGTextHigh },
}));

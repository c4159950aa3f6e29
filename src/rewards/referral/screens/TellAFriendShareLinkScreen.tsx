import { useState } from 'react';
import { View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { ShareChannels } from '@/rewards/referral/components/ShareChannels';
import { testIds } from '@/rewards/referral/testIds';
import { texts } from '@/rewards/referral/texts';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.TellAFriendShareLinkScreen;
const ids = testIds.SHARE_LINK;

const testIDs = {
  SMS: ids.TELL_A_FRIEND_SMS,
  Messenger: ids.TELL_A_FRIEND_MESSENGER,
  Viber: ids.TELL_A_FRIEND_VIBER,
  Copy: ids.TELL_A_FRIEND_CLIPBOARD,
};

/** The owner shares the store's referral link with other owners here. */
const TellAFriendShareLinkScreen = ({ route: { params } }: ScreenProps<'TellAFriendShareLinkScreen'>) => {
  /**
   * How often the owner has copied the link. It is the `key` of `ZTFlashMessage`, so the message starts again each
   * time.
   */
  const [copies, setCopies] = useState(0);
  return (
    <SimpleTemplate screenName={screenName} testID={screenName} showCartButton={false}>
      <View style={styles.content}>
        <ZTPublicScreenHeader title={texts.TELL_A_FRIEND_TITLE} subtitle={texts.TELL_A_FRIEND_SHARE_LINK_SUBHEADER} />
        <ShareChannels
          link={params?.referralLink ?? ''}
          message={String(keyValueStore.get(storageKeys.REFERRAL_MESSAGE))}
          screenName={screenName}
          onCopied={() => setCopies(copies + 1)}
          testIDs={testIDs}
        />
      </View>
      <ZTFlashMessage
        key={copies}
        title={texts.REFERRAL_CODE_HAS_BEEN_COPIED}
        show={copies > 0}
        onClose={() => setCopies(0)}
        autoClose
        delay={2000}
      />
    </SimpleTemplate>
  );
};

export default TellAFriendShareLinkScreen;

const styles = { content: { flex: 1, gap: 24, paddingHorizontal: 14 } } as const;

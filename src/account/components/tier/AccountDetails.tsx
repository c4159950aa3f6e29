import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { useStoredRecord } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { copyText } from '@/platform/device/clipboard';
import { getProfile } from '@/profile/rules/profile';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { TierButton } from './TierButton';
import { TierGradient } from './TierGradient';

const copy = async (username: string) => {
  if (await copyText(username)) Toast({ message: appStrings.COPIED_TO_CLIPBOARD, kind: 'note' });
};

/** The store's name, user name and tier. */
export const AccountDetails = () => {
  const styles = useStyles();
  const { name, customer_name } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const { username = '' } = getProfile().fmcg_profile.account ?? {};
  return (
    <TierGradient style={styles.block}>
      <Text style={styles.name} numberOfLines={lineLimit(2)} accessibilityRole="header">
        {name || customer_name || ''}
      </Text>
      <View style={styles.user}>
        <Text style={styles.username} numberOfLines={1}>
          {username}
        </Text>
        {username ? (
          <TouchableOpacity
            onPress={() => copy(username)}
            hitSlop={14}
            accessibilityRole="button"
            accessibilityLabel={appStrings.COPY}
          >
            <FAIcon icon={iconNames.COPY} size={16} color={styles.username.color} />
          </TouchableOpacity>
        ) : null}
      </View>
      <View style={styles.line} />
      {!envConfig.IS_TIERS_DISABLED && <TierButton />}
    </TierGradient>
  );
};

const useStyles = createStyles((theme) => ({
  block: { paddingHorizontal: 14, paddingTop: 12 },
  name: { ...Typography.boldText, ...TextSize.header, color: theme.colorBGTextHigh },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12 },
  username: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.colorBGTextHigh },
  line: { height: 1, backgroundColor: theme.whiteOverlay65, opacity: 0.5 },
}));

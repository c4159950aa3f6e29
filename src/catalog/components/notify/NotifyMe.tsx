import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { isUniversalSearch } from '@/catalog/rules/search/searchConstants';
import { texts } from '@/catalog/stockTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { CardButton } from '@/goods/components/CardButton';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface NotifyMeProps {
  /** Asks the service to send the owner a message when the product is back. */
  subscribeProduct?: (isFromDialog: boolean, productId: string) => void;
  /** Shows the dialog that explains the button. */
  setShowSubscribedModal?: (isShown: boolean) => void;
  productId?: string;
  index?: number | string;
  isSearch?: boolean;
  searchType?: string;
  /** The supplier of the product. Its name is shown in a search through all shops. */
  merchant?: Partial<MerchantRecord>;
  screenName?: string;
  isLoading?: boolean;
}

/**
 * The first press on this phone explains the button. Later presses ask the service to tell the owner when the product
 * is back.
 */
export const explainOrSubscribe = ({ explain, subscribe }: { explain: () => void; subscribe: () => void }) => {
  if (keyValueStore.getBoolean(storageKeys.ON_NOTIFY_ME_FIRST_TAP)) return subscribe();
  explain();
  keyValueStore.set(storageKeys.ON_NOTIFY_ME_FIRST_TAP, true);
};

export const NotifyMe = ({
  subscribeProduct,
  setShowSubscribedModal,
  productId = '',
  index = '',
  isSearch = false,
  searchType,
  merchant = {},
  screenName,
  isLoading,
}: NotifyMeProps) => {
  const styles = useStyles();
  const press = () => {
    click_button({
      parameters: {
        'Button Name': ButtonNames.NOTIFY_ME_BUTTON,
        product_id: productId,
        current_screen_name: screenName,
      },
    });
    explainOrSubscribe({
      explain: () => setShowSubscribedModal?.(true),
      subscribe: () => subscribeProduct?.(false, productId),
    });
  };
  return (
    <View style={styles.row}>
      <View style={[styles.words, { minWidth: scaledWithText(46) }]}>
        <Text style={styles.text}>{texts.SABIHAN_AKO_PAG_MAY_STOCKS_NA_SA}</Text>
        {isSearch && isUniversalSearch(searchType) ? (
          <Text style={styles.merchant} numberOfLines={2}>
            {merchant.name || texts.OSTREL}
          </Text>
        ) : null}
      </View>
      <CardButton
        isQuiet
        label={appStrings.MESSAGE_ME}
        icon={iconNames.MESSAGES}
        isLoading={isLoading}
        onPress={press}
        buttonTestID={index === '' ? '' : `oos-button-${index}`}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  text: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  merchant: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textMid },
}));

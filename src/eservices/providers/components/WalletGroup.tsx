import { useState } from 'react';
import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { WalletAccordionEntry } from '@/contract/records/eServiceProvider';
import { createStyles } from '@/ui/theme/createStyles';
import { DisplayMerchantItem, type DisplayMerchantItemProps } from './DisplayMerchantItem';

interface WalletGroupProps extends Pick<DisplayMerchantItemProps, 'onPress' | 'category'> {
  group: { header: WalletAccordionEntry; options: readonly WalletAccordionEntry[] };
  index: number;
}

/** An e-wallet with several options. A press on its row shows them. */
export const WalletGroup = ({ group: { header, options }, index, onPress, category }: WalletGroupProps) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID={`${category}-accordion`}>
      <DisplayMerchantItem
        isAccordionHeader
        arrowIcon={isOpen ? iconNames.CHEVRON_UP : iconNames.DOWN_ARROW}
        onPress={() => setOpen(!isOpen)}
        item={header}
        index={index}
        category={category}
      />
      {isOpen && (
        <View style={styles.options}>
          {[header, ...options].map((item, place) => (
            <DisplayMerchantItem
              key={item.wallet_id}
              isAccordionOption
              index={place}
              item={item}
              onPress={onPress}
              category={`${category}-option`}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({ options: { paddingLeft: 14, backgroundColor: theme.backgroundColor } }));

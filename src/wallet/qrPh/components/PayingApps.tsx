import { useState } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';

const apps = ['GCash', 'Maya', 'ShopeePay', 'BDO', 'BPI', 'China Bank', 'Coins.ph', 'GrabPay', 'Metrobank', 'PNB']
  .concat(['RCBC', 'SeaBank', 'Security Bank', 'UnionBank', 'PSBank', 'AUB', 'AllBank', 'Palawan'])
  .concat(['Queenbank', 'StarPay', 'TayoCash']);

/** The e-wallets and banks whose customers can pay by the store's QR code. */
export const PayingApps = ({ shownAtFirst }: { shownAtFirst: number }) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const shown = isOpen ? apps : apps.slice(0, shownAtFirst);
  return (
    <View>
      <View style={styles.plates}>
        {shown.map((name) => (
          <View key={name} style={styles.place}>
            <View style={styles.plate}>
              <Text style={styles.name} numberOfLines={2} maxFontSizeMultiplier={1.2}>
                {name}
              </Text>
            </View>
          </View>
        ))}
      </View>
      <TouchableOpacity
        style={styles.button}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        aria-expanded={isOpen}
      >
        <Text style={styles.label}>{isOpen ? texts.SHOW_LESS : texts.SHOW_ALL}</Text>
        <FAIcon icon={isOpen ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN} size={14} color={styles.label.color} />
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  plates: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  place: { width: '33.33%', padding: 4 },
  plate: {
    ...Containers.columnCenterCenter,
    height: 52,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.colorBGTextHigh,
  },
  name: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.lightBGHigh },
  button: { ...Containers.rowCenterCenter, gap: 6, minHeight: 44 },
  label: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textPrimary },
}));

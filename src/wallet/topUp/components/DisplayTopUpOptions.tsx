import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import { iconNames } from '@/contract/names/iconNames';
import type { LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { parseJSONArrayString } from '@/core/values/json';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { StatusChip } from '@/ui/components/StatusChip';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { DisplayBankAccount } from '@/wallet/components/rows/DisplayBankAccount';
import { OptionLogo } from '@/wallet/components/rows/OptionLogo';
import { OptionRow } from '@/wallet/components/rows/OptionRow';
import type { TopUpItem } from '@/wallet/rules/topUpOptions';
import { walletTestIds } from '@/wallet/testIds';
import { isAccount, type ListedItem, unifyTopUpOptionsData } from '@/wallet/topUp/rules/topUpItems';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface DisplayTopUpOptionsProps {
  providerBanks?: readonly ProviderBank[];
  handleNavigationToTopUpWithBankAccount: (bank: Partial<ProviderBank>, account: LinkedBankAccount) => void;
  sections?: readonly { title: string; tagLabel?: string; data: readonly ListedItem[]; isLate?: boolean }[];
  /** True while more sections are loading. */
  isLoading?: boolean;
  onTopUpPress: (item: TopUpItem) => void;
  header?: ReactNode;
  footer?: ReactNode;
  testID?: string;
}

/** The ways to top up and the linked accounts, in sections. */
export const DisplayTopUpOptions = ({
  providerBanks = [],
  handleNavigationToTopUpWithBankAccount,
  sections = [],
  isLoading = false,
  onTopUpPress,
  header,
  footer,
  testID,
}: DisplayTopUpOptionsProps) => {
  const styles = useStyles();
  const draw = (item: ListedItem, position: number, isFirst: boolean) => {
    const { heading, subheading, image, isExpired, bank } = unifyTopUpOptionsData(item, providerBanks);
    const divided = isFirst ? null : styles.divided;
    if (isAccount(item)) {
      const { RELINK_BANK, ACTIVE_LINKED_BANK } = walletTestIds.BANK_TOPUP;
      if (item.status === BANK_ACCOUNT_STATES.PENDING) {
        return (
          <DisplayBankAccount
            key={`account${item.id}`}
            heading={heading}
            status={item.status}
            customContainerStyles={divided}
          />
        );
      }
      return (
        <OptionRow
          key={`account${item.id}`}
          logo={<OptionLogo address={image} category={TOPUP_CATEGORIES.BANK_ACCOUNT_ONLINE} />}
          heading={heading}
          subHeading={subheading}
          subHeadingStyle={isExpired && styles.expired}
          right={isExpired ? <Text style={styles.relink}>{texts.RELINK}</Text> : null}
          onPress={() => handleNavigationToTopUpWithBankAccount(bank ?? {}, item)}
          style={divided}
          testID={`${isExpired ? RELINK_BANK : ACTIVE_LINKED_BANK}${position}`}
        />
      );
    }
    return (
      <OptionRow
        key={heading}
        logo={<OptionLogo address={image} category={item.categoryId ?? item.category_id} />}
        heading={heading}
        subHeading={subheading}
        onPress={() => onTopUpPress(item)}
        style={divided}
        testID={walletTestIds.HOME.TOPUP_OPTION.replace('{title}', heading)}
      />
    );
  };
  return (
    <ScrollView contentContainerStyle={styles.page} {...getID(testID)}>
      {header}
      {isLoading && !sections.length && <RowsLoader />}
      {sections.map(({ title, tagLabel, data, isLate = false }) => {
        const link = data.find(isLinkEntry);
        const rows = data.filter((item) => item !== link);
        const section = data.length > 0 && (
          <View style={styles.section}>
            <View style={styles.header}>
              <Text style={styles.title} accessibilityRole="header">
                {title}
              </Text>
              {tagLabel ? <StatusChip label={tagLabel} kind="good" /> : null}
            </View>
            {link ? <LinkEntry item={link} onPress={() => onTopUpPress(link)} /> : null}
            {rows.length ? (
              <View style={styles.card}>{rows.map((item, index) => draw(item, index + 1, index === 0))}</View>
            ) : null}
          </View>
        );
        return (
          <ReservedRoom key={title} name={`ways to top up ${title}`} isLate={isLate}>
            {section}
          </ReservedRoom>
        );
      })}
      {footer}
    </ScrollView>
  );
};

const isLinkEntry = (item: ListedItem): item is TopUpItem =>
  'categoryId' in item && item.categoryId === TOPUP_CATEGORIES.BANK_ACCOUNT_ONLINE;

/** The button that opens the list of banks that the owner can link. */
const LinkEntry = ({ item, onPress }: { item: TopUpItem; onPress: () => void }) => {
  const styles = useStyles();
  const logos = parseJSONArrayString<string>(item.subHeadingImages).filter(Boolean);
  return (
    <TouchableOpacity
      style={styles.link}
      onPress={onPress}
      activeOpacity={0.8}
      accessibilityRole="button"
      {...getID(walletTestIds.HOME.TOPUP_OPTION.replace('{title}', 'link-bank'))}
    >
      <View style={styles.plus}>
        <FAIcon icon={iconNames.PLUS} size={20} color={styles.linkText.color} />
      </View>
      <Text style={styles.linkText}>{item.heading}</Text>
      {logos.map((logo, index) => (
        <ZTImage
          key={logo}
          source={{ uri: logo }}
          isFastImage
          customStyles={[styles.bank, index > 0 && styles.overlapping]}
        />
      ))}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  page: { gap: 20, paddingHorizontal: 14, paddingTop: 4, paddingBottom: 24 },
  section: { gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  card: cardEdge(theme),
  divided: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  expired: { color: theme.warningText },
  relink: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: theme.borderSecondary,
  },
  plus: { alignItems: 'center', width: 40, marginRight: 12 },
  linkText: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textPrimary },
  bank: { width: 24, height: 24, borderWidth: 2, borderRadius: 12, borderColor: theme.surface },
  overlapping: { marginLeft: -8 },
}));

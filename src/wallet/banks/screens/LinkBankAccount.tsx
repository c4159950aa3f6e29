import { useEffect, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { select_bank_account } from '@/analytics/events/wallet';
import { callTTIEvent } from '@/analytics/timing';
import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import { screenNames } from '@/contract/names/screenNames';
import type { TopUpOption } from '@/contract/records/topUp';
import type { ScreenProps } from '@/core/feature';
import { useScreenReturn } from '@/core/screenFocus';
import { useLoad } from '@/services/requests/useLoad';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { linkBank } from '@/wallet/banks/components/linkBank';
import { type BankRow, getBankRows } from '@/wallet/banks/rules/bankRows';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { DisplayBankAccount } from '@/wallet/components/rows/DisplayBankAccount';
import { DisplayTopUpItem } from '@/wallet/components/rows/DisplayTopUpItem';
import { LinkBankHeader } from '@/wallet/components/rows/LinkBankHeader';
import { getLinkedBanks, getProviderBanks } from '@/wallet/requests/banks';
import { refreshTopUp } from '@/wallet/requests/topUpList';
import { describeAccount } from '@/wallet/rules/bankAccounts';
import { topupListSlice } from '@/wallet/state/topupListSlice';
import { walletTestIds } from '@/wallet/testIds';
import { bankForm } from '@/wallet/topUp/components/bankForm';
import {
  isDisabled,
  navigateToTopUpInstructions,
  navigateToUnavailableScreen,
} from '@/wallet/topUp/components/deposits';
import { useAccountTopUp } from '@/wallet/topUp/components/useAccountTopUp';

const screenName = screenNames.LinkBankAccount;
const ids = walletTestIds.BANK_TOPUP;

const keyOf = (row: BankRow) => {
  if (row.kind === 'title') return row.title;
  if (row.kind === 'linked') return `linked-${row.account.id}`;
  if (row.kind === 'bank') return `bank-${row.bank.id}`;
  return 'option' in row ? `${row.kind}-${row.option.heading}` : row.kind;
};

/** Here the owner can top up from a linked account, link another account, or pay once through a bank. */
const LinkBankAccount = ({ route: { params }, navigation }: ScreenProps<'LinkBankAccount'>) => {
  const styles = useStyles();
  const { ttiTimeStart, source, hideLinkedAccounts = false, fromTopUpOptions, isPayment = false } = params;
  const linked = useLoad(getLinkedBanks);
  const banks = useLoad(getProviderBanks);
  const place = { screenName, customerInfo: linked.data?.customer, fromTopUpOptions };
  const { topUpFrom, modals } = useAccountTopUp({ ...place, terms: source });
  useScreenReturn(linked.reload);
  const online = useSelector(topupListSlice.selectors.oneTimePaymentOptions);
  const within24Hours = useSelector(topupListSlice.selectors.upTo24HoursOptions);
  useEffect(refreshTopUp, []);
  const isLoaded = linked.status === 'loaded' && banks.status === 'loaded';
  const hasFailed = linked.status === 'failed' || banks.status === 'failed';
  const rows = useMemo(() => {
    const once = { online, within24Hours };
    if (isLoaded) {
      return getBankRows({ accounts: hideLinkedAccounts ? [] : linked.data.accounts, banks: banks.data, ...once });
    }
    // If the accounts or the banks couldn't be loaded, show only the options for paying once.
    return hasFailed ? getBankRows({ accounts: [], banks: [], ...once }) : [];
  }, [isLoaded, hasFailed, linked.data, banks.data, online, within24Hours, hideLinkedAccounts]);

  useEffect(() => {
    if (isLoaded) callTTIEvent({ current_screen_name: screenName, startTime: ttiTimeStart ?? 0 });
  }, [isLoaded]);

  const openOption = (option: TopUpOption) => {
    const { heading, submit_proof } = option;
    if (isDisabled(option, false)) return navigateToUnavailableScreen({ title: heading, ...option }, navigation);
    select_bank_account({ parameters: { bankSelected: heading, current_screen_name: screenName } });
    if (submit_proof) return navigateToTopUpInstructions({ item: option, screenName, navigation });
    navigation.navigate('TopUp', bankForm(option));
  };

  const renderRow = ({ item: row, index }: { item: BankRow; index: number }) => {
    switch (row.kind) {
      case 'linkedHeader':
        return (
          <View style={styles.header}>
            <LinkBankHeader areBanksLinked handleUnlink={() => navigation.navigate('UnlinkBankAccount')} />
          </View>
        );
      case 'title':
        return (
          <Text style={styles.title} accessibilityRole="header">
            {row.title}
          </Text>
        );
      case 'linked': {
        const { status } = row.account;
        const { bank, heading, subHeading, imageSource } = describeAccount(row.account, banks.data);
        const id = status === BANK_ACCOUNT_STATES.EXPIRED ? ids.RELINK_BANK : ids.ACTIVE_LINKED_BANK;
        return (
          <DisplayBankAccount
            isLinked
            heading={heading}
            subHeading={subHeading}
            imageSource={imageSource}
            status={status}
            onBankAccountPress={() => topUpFrom(bank, row.account)}
            // The header is row 0, so the first account's test id ends with 1.
            testID={`${id}${index}`}
          />
        );
      }
      case 'bank': {
        const { name = '', image_source } = row.bank.source;
        return (
          <DisplayBankAccount
            heading={name}
            imageSource={image_source}
            onBankAccountPress={() => linkBank({ ...place, bank: row.bank, isPayment })}
            testID={`wallet-${name}-bank`}
          />
        );
      }
      default: {
        const { heading, subheading, image_source, icon_color, service_fee } = row.option;
        const isOnline = row.kind === 'online';
        const id = isOnline ? ids.ONLINE_BANK : ids.UPTO_24_HRS;
        return (
          <DisplayTopUpItem
            heading={heading}
            subHeading={isOnline && !service_fee ? texts.NO_ADDITIONAL_FEES : subheading}
            imageSource={image_source}
            iconColor={icon_color}
            useImageAsIs={isOnline}
            onTopUpPress={() => openOption(row.option)}
            customTestID={id.replace('{name}', heading)}
          />
        );
      }
    }
  };
  const status = isLoaded ? 'loaded' : hasFailed ? 'moreFailed' : 'loading';
  return (
    <OrderTemplate headerTitle={isPayment ? texts.LINK_A_BANK_ACCOUNT : texts.TOP_UP_WITH_BANK} screenName={screenName}>
      <LoadedList
        loaded={{ status, reload: () => Promise.all([linked.reload(), banks.reload()]) }}
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderRow}
        contentContainerStyle={styles.list}
        empty={<ZTEmptyList message={texts.NO_BANKS} />}
        failedText={texts.BANKS_NOT_LOADED}
      />
      {modals}
    </OrderTemplate>
  );
};

export default LinkBankAccount;

const useStyles = createStyles((theme) => ({
  list: { paddingBottom: 24 },
  header: { paddingVertical: 8, paddingHorizontal: 14 },
  title: {
    ...Typography.boldText,
    ...TextSize.lead,
    marginTop: 20,
    marginBottom: 4,
    marginHorizontal: 14,
    color: theme.textHigh,
  },
}));

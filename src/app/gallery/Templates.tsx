import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { Empty } from '@/app/screens/Empty';
import { iconNames } from '@/contract/names/iconNames';
import { Header } from '@/ui/header/Header';
import { AccountTemplate } from '@/ui/templates/AccountTemplate';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { Sample } from './Sample';

const Page = ({ name, children }: { name: string; children: ReactNode }) => (
  <Sample name={name}>
    <View style={{ height: 90, marginHorizontal: -14 }}>{children}</View>
  </Sample>
);

export const Templates = () => {
  const [search, setSearch] = useState('kape');
  return (
    <>
      <Page name="SimpleTemplate">
        <SimpleTemplate
          headerTitle="Load"
          showCustomButton
          customButtonProps={{ iconName: iconNames.CIRCLE_QUESTION, text: 'Help' }}
        >
          {null}
        </SimpleTemplate>
      </Page>
      <Page name="SimpleTemplate, long title">
        <SimpleTemplate headerTitle="Kasaysayan ng mga transaksyon sa tindahan">{null}</SimpleTemplate>
      </Page>
      <Page name="OrderTemplate">
        <OrderTemplate headerTitle="How will you pay?" />
      </Page>
      <Page name="ProductTemplate">
        <ProductTemplate searchText="Search Storeline Direct">
          <Text />
        </ProductTemplate>
      </Page>
      <Page name="ProductTemplate, searching">
        <ProductTemplate showSearchInput searchText={search} onSearchTextChange={setSearch} hideBackButton>
          <Text />
        </ProductTemplate>
      </Page>
      <Page name="AccountTemplate">
        <AccountTemplate headerTitle="Account" hideBackButton showUpdateButton showScanQRCode />
      </Page>
      <Sample name="Empty">
        <View style={{ height: 320, marginHorizontal: -14 }}>
          <Empty />
        </View>
      </Sample>
      <Page name="Header with sub-header">
        <Header
          title="Storeline Direct"
          subHeader="Delivers on Thu, Jun 12"
          boldHeader
          showBackButton
          showUpdateButton
        />
      </Page>
    </>
  );
};

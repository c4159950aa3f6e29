import type { ComponentType } from 'react';
import { View } from 'react-native';
import { BillersCategoriesLoader } from '@/ui/loaders/BillersCategoriesLoader';
import { CommsOptionsLoader } from '@/ui/loaders/CommsOptionsLoader';
import { DisplayMerchantsLoader } from '@/ui/loaders/DisplayMerchantsLoader';
import { OnlineShoppingCardLoader } from '@/ui/loaders/OnlineShoppingCardLoader';
import { QuickLoadLoader } from '@/ui/loaders/QuickLoadLoader';
import { RecentActivitiesListLoader } from '@/ui/loaders/RecentActivitiesListLoader';
import { WhatsNewloader } from '@/ui/loaders/WhatsNewloader';
import { Sample } from './Sample';

const skeletons: Readonly<Record<string, ComponentType>> = {
  QuickLoadLoader,
  BillersCategoriesLoader,
  CommsOptionsLoader,
  WhatsNewloader,
  DisplayMerchantsLoader,
  OnlineShoppingCardLoader,
  RecentActivitiesListLoader,
};

export const Skeletons = () => (
  <View style={{ gap: 20, marginHorizontal: -14 }}>
    {Object.entries(skeletons).map(([name, Skeleton]) => (
      <Sample key={name} name={name}>
        <Skeleton />
      </Sample>
    ))}
  </View>
);

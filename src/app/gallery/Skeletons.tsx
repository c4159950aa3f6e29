import type { ComponentType } from 'react';
import { View } from 'react-native';
import { CategoryListSkeleton } from '@/catalog/components/skeletons/CategoryListSkeleton';
import { BillersCategoriesLoader } from '@/ui/loaders/BillersCategoriesLoader';
import { CommsOptionsLoader } from '@/ui/loaders/CommsOptionsLoader';
import { DisplayMerchantsLoader } from '@/ui/loaders/DisplayMerchantsLoader';
import { OnlineShoppingCardLoader } from '@/ui/loaders/OnlineShoppingCardLoader';
import { QuickLoadLoader } from '@/ui/loaders/QuickLoadLoader';
import { RecentActivitiesListLoader } from '@/ui/loaders/RecentActivitiesListLoader';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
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
  CategoryListSkeleton,
};

export const Skeletons = () => (
  <View style={{ gap: 20, marginHorizontal: -14 }}>
    <Sample name="SkeletonLoader">
      <View style={{ gap: 10, paddingHorizontal: 14 }}>
        <SkeletonLoader width={332} customContainerStyles={{ height: 56, borderRadius: 12 }} />
        <SkeletonLoader width={240} />
        <SkeletonLoader width={160} />
      </View>
    </Sample>
    {Object.entries(skeletons).map(([name, Skeleton]) => (
      <Sample key={name} name={name}>
        <Skeleton />
      </Sample>
    ))}
  </View>
);

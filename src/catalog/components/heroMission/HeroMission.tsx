import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';

export interface HeroMissionProps {
  containerStyles?: StyleProp<ViewStyle>;
  triangleStyles?: StyleProp<ViewStyle>;
  showSkeletonLoader?: boolean;
  merchant?: MerchantRecord;
  screenName?: string;
  useCase?: string;
  titleContainerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  /** By id, each with its `quantity`. */
  selectedProducts?: Readonly<Record<string, ProductRecord>>;
  children?: ReactNode;
  childrenContainerStyles?: StyleProp<ViewStyle>;
  showDelDateReservationNudge?: boolean;
}

/** Beside the way to the owner's top items: the reserved delivery date, or what the next voucher takes. */
export const HeroMission = (_: HeroMissionProps) => null;

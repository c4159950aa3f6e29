import { useEffect } from 'react';
import { accountTexts as texts } from '@/account/accountTexts';
import { view_CRM_banner } from '@/analytics/events/promotions';
import { Pill } from '@/catalog/components/pieces/Pill';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { LoyaltyStatus } from '@/contract/records/loyalty';
import { useStoredRecord } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { useTheme } from '@/ui/theme/themeContext';

/** Tells the owner that the store has earned its insurance. */
export const InsurancePill = () => {
  const theme = useTheme();
  const status = useStoredRecord<LoyaltyStatus>(storageKeys.LOYALTY_STATUS);
  const isQualified = (status.earnedPoints ?? -1) >= (status.targetPoints ?? 0);
  useEffect(() => {
    if (!isQualified) return;
    view_CRM_banner().runViewCRMBannerEvent({
      banner_id: customBannerIds.QualifiedForInsurance,
      merchant_id: read(activeMerchantSlice.selectors.merchant)?.id ?? '',
      current_screen_name: screenNames.AccountActivity,
    });
  }, [isQualified]);
  return isQualified ? (
    <Pill
      text={texts.QUALIFIED_FOR_FREE_INSURANCE}
      showIcon={false}
      containerStyles={{ backgroundColor: theme.warningBase }}
      textStyles={{ color: theme.lightBGHigh }}
    />
  ) : null;
};

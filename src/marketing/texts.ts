import { createTexts } from '@/core/texts';

/** Texts that say what the owner gets from a product's promotion. */
export const texts = createTexts({
  getRebateContentCardText: [
    (target: string, coins: string) => `Bumili ng ${target} para sa ${coins} na balik`,
    (target: string, coins: string) => `Buy ${target} to get ${coins} back`,
  ],
  getCompletedRebateRewardText: [
    (coins: string) => `Makukuha mo ang ${coins} na balik`,
    (coins: string) => `You get ${coins} back`,
  ],
  getDiscountContentCardText: [
    (pesos: string) => `Bawas na ${pesos} sa bawat isa`,
    (pesos: string) => `Save ${pesos} on each`,
  ],
  getCompletedDiscountRewardText: [(pesos: string) => `Tipid ka ng ${pesos}`, (pesos: string) => `You save ${pesos}`],
});

/** A product whose price the store is asked for. */
export interface StoreSku {
  id: string;
  name?: string;
  image?: string;
  status?: string;
  isAnswered?: boolean;
}

/** What stores take for a product, in pesos. */
export interface SpcProduct {
  id: string;
  name?: string;
  image?: string;
  default_price?: number;
  max_price?: number;
  min_price?: number;
  median_price?: number;
  /** How many stores have named a price. */
  store_count?: number;
  /** This store's own; missing until it has named one. */
  store_price?: number | null;
}

/** What a store gets for a week of prices. */
export interface ChallengeReward {
  id?: string;
  name?: string;
  image?: string;
  description?: string;
  /** Coins. */
  amount?: number;
}

/** A product of the price challenge. The owner enters the price at which the store sells it. */
export interface StoreSku {
  id: string;
  name?: string;
  image?: string;
  status?: string;
  isAnswered?: boolean;
}

/** A product, and the prices at which stores sell it, in pesos. */
export interface SpcProduct {
  id: string;
  name?: string;
  image?: string;
  default_price?: number;
  max_price?: number;
  min_price?: number;
  median_price?: number;
  /** The number of stores that have reported a price. */
  store_count?: number;
  /** This store's own price. It is missing until the store has reported one. */
  store_price?: number | null;
}

/** The reward for entering all prices of a week. */
export interface ChallengeReward {
  id?: string;
  name?: string;
  image?: string;
  description?: string;
  /** Coins. */
  amount?: number;
}

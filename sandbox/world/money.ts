/** Rounds to the centavo. 1.005 becomes 1.01, although a computer stores 1.005 as slightly less. */
export const toCentavo = (pesos: number) => Math.round(Number((pesos * 100).toFixed(6))) / 100;

/** Rounds down to the centavo. Rewards in coins and some fees are rounded like this. */
export const downToCentavo = (pesos: number) => Math.floor(Number((pesos * 100).toFixed(6))) / 100;

export const sum = (amounts: readonly number[]) => toCentavo(amounts.reduce((total, amount) => total + amount, 0));

/** An amount as the services write it: "1240.00". */
export const money = (pesos: number) => pesos.toFixed(2);

/** An amount as owners read it: "₱1,240.00", "-₱50.00", or "₱10,000" for whole pesos. */
export const inPesos = (pesos: number | string = 0, centavos = 2) => {
  const digits = { minimumFractionDigits: centavos, maximumFractionDigits: centavos };
  return Number(pesos).toLocaleString('en', digits).replace(/^-?/, '$&₱');
};

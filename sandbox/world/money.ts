/** To the centavo, half up, without the noise of binary fractions: 1.005 becomes 1.01. */
export const toCentavo = (pesos: number) => Math.round(Number((pesos * 100).toFixed(6))) / 100;

/** Coins are given to the centavo, never above it. */
export const downToCentavo = (pesos: number) => Math.floor(Number((pesos * 100).toFixed(6))) / 100;

export const sum = (amounts: readonly number[]) => toCentavo(amounts.reduce((total, amount) => total + amount, 0));

/** As the services write amounts: "1240.00". */
export const money = (pesos: number) => pesos.toFixed(2);

/** As owners read them: "₱1,240.00", "-₱50.00", or "₱10,000" for whole pesos. */
export const inPesos = (pesos: number | string = 0, centavos = 2) => {
  const digits = { minimumFractionDigits: centavos, maximumFractionDigits: centavos };
  return Number(pesos).toLocaleString('en', digits).replace(/^-?/, '$&₱');
};

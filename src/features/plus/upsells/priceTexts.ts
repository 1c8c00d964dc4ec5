/** Reckoned in cents, and written as short as can be: "5", "17.97". */
const toCents = (amount: string | number) => Math.round(Number(amount) * 100);

export const multiplyPrice = (amount: string | number, times: number) =>
  String((toCents(amount) * times) / 100);

export const subtractPrices = (price: string | number, less: string | number) =>
  String((toCents(price) - toCents(less)) / 100);

type Part = number | string | null;

/** "Expires 8/2029"; nothing of a card whose last month isn't known. */
export const cardExpiry = (month?: Part, year?: Part) => (month && year ? `Expires ${month}/${year}` : '');

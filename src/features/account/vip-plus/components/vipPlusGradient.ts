/** The night blue of ZUZ Evuz, and what it turns into. */
export const vipPlusGradient = ['rgba(2, 25, 49, 1)', 'rgba(20, 93, 171, 1)'] as const;

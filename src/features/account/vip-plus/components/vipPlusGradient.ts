/** The dark blue of VIP Plus, and the end of its gradient. */
export const vipPlusGradient = ['rgba(2, 25, 49, 1)', 'rgba(20, 93, 171, 1)'] as const;

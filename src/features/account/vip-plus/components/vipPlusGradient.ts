/** The gradient of VIP Plus, from its dark blue to a lighter blue. */
export const vipPlusGradient = ['rgba(2, 25, 49, 1)', 'rgba(20, 93, 171, 1)'] as const;

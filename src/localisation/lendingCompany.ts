/** The legal name of the company that grants the loans. */
export const lendingCompany = 'Tavu Crédito, S.A.P.I. de C.V., SOFOM, E.N.R.';

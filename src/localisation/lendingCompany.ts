/** The company that grants the loans, by its legal name. */
export const lendingCompany = 'Tavu Crédito, S.A.P.I. de C.V., SOFOM, E.N.R.';

import {getLoanStatusAndColors} from './getLoanStatusAndColors';

test.each([
  ['ACTIVE', true, true, true, 'Refinanced'],
  ['ACTIVE', true, true, false, 'Processing'],
  ['ACTIVE', true, false, false, 'Overdue'],
  ['ACTIVE', false, false, false, 'Active'],
  ['IN_REVIEW', false, false, false, 'IN_REVIEW'],
])(
  'a loan with status %s, overdue %s, processing %s, refinanced %s has the badge "%s"',
  (status, isOverdue, isProcessing, isRefinanced, label) => {
    const badge = getLoanStatusAndColors(status, isOverdue, isProcessing, isRefinanced);
    expect(badge.label).toBe(label);
  },
);

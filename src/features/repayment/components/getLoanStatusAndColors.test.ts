import {getLoanStatusAndColors} from './getLoanStatusAndColors';

test.each([
  ['ACTIVE', true, true, true, 'Refinanced'],
  ['ACTIVE', true, true, false, 'Processing'],
  ['ACTIVE', true, false, false, 'Overdue'],
  ['ACTIVE', false, false, false, 'Active'],
  ['IN_REVIEW', false, false, false, 'IN_REVIEW'],
])(
  '%s, overdue %s, processing %s, refinanced %s: %s',
  (status, isOverdue, isProcessing, isRefinanced, label) => {
    const badge = getLoanStatusAndColors(status, isOverdue, isProcessing, isRefinanced);
    expect(badge.label).toBe(label);
  },
);

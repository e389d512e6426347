import {translate} from '#/localisation/i18n';
import {NothingToShow} from '../components/NothingToShow';

/** Shown if a link opens a screen about a loan or payment, but none is loaded. */
export function NoLoan() {
  return (
    <NothingToShow
      description={translate('loan_none_open_description')}
      title={translate('loan_none_open')}
    />
  );
}

import {translate} from '#/localisation/i18n';
import {NothingToShow} from '../components/NothingToShow';

/** Shown when a link opens a screen about a loan or payment before anything was loaded. */
export function NoLoan() {
  return (
    <NothingToShow
      description={translate('loan_none_open_description')}
      title={translate('loan_none_open')}
    />
  );
}

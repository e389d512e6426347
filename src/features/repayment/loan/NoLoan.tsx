import {translate} from '#/localisation/i18n';
import {NothingToShow} from '../components/NothingToShow';

/** Stands in for a screen of loans and payments that a link has opened before anything was fetched. */
export function NoLoan() {
  return (
    <NothingToShow
      description={translate('loan_none_open_description')}
      title={translate('loan_none_open')}
    />
  );
}

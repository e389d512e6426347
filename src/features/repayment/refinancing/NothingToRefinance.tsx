import {translate} from '#/localisation/i18n';
import {NothingToShow} from '../components/NothingToShow';

/** Stands in where there is no plan to choose or to confirm. */
export function NothingToRefinance() {
  return (
    <NothingToShow
      description={translate('refinancing_none_description')}
      title={translate('refinancing_none')}
    />
  );
}

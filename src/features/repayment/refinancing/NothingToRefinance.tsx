import {translate} from '#/localisation/i18n';
import {NothingToShow} from '../components/NothingToShow';

/** Shown when there is no refinancing plan to choose or confirm. */
export function NothingToRefinance() {
  return (
    <NothingToShow
      description={translate('refinancing_none_description')}
      title={translate('refinancing_none')}
    />
  );
}

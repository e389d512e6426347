import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Stands in for a purchase or a statement that a link has opened before anything was fetched. */
export const NothingOpen = () => (
  <EmptyScreen
    actionText={translate('use_everywhere_physical_finalize')}
    onAction={() => navigate({routeName: 'UseEverywhere'})}
    title={translate('use_everywhere_none_open')}
  />
);

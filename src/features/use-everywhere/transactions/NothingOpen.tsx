import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Shown when a link opens a purchase or a statement before anything was loaded. */
export const NothingOpen = () => (
  <EmptyScreen
    actionText={translate('use_everywhere_physical_finalize')}
    onAction={() => navigate({routeName: 'UseEverywhere'})}
    title={translate('use_everywhere_none_open')}
  />
);

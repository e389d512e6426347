import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Leads to the cards from a screen with nothing to show, as when a link opens it first. */
export const NothingOpen = ({title = translate('use_everywhere_none_open')}: {title?: string}) => (
  <EmptyScreen
    actionText={translate('use_everywhere_physical_finalize')}
    onAction={() => navigate({routeName: 'UseEverywhere'})}
    title={title}
  />
);

import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/**
 * Replaces a screen that has no data, for example because a link has opened it. Its button opens the cards.
 */
export const NothingOpen = ({title = translate('use_everywhere_none_open')}: {title?: string}) => (
  <EmptyScreen
    actionText={translate('use_everywhere_physical_finalize')}
    onAction={() => navigate({routeName: 'UseEverywhere'})}
    title={title}
  />
);

import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** For a screen without data, for example because a link has opened it. The button leads to the cards. */
export const NothingOpen = ({title = translate('use_everywhere_none_open')}: {title?: string}) => (
  <EmptyScreen
    actionText={translate('use_everywhere_physical_finalize')}
    onAction={() => navigate({routeName: 'UseEverywhere'})}
    title={title}
  />
);

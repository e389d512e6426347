import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

type NothingToShowProps = {title: string; description?: string};

/** Replaces a screen that has no data. Its button opens the payments tab. */
export const NothingToShow = (texts: NothingToShowProps) => (
  <EmptyScreen
    {...texts}
    actionText={translate('loan_none_open_action')}
    onAction={() => navigate({routeName: 'Repayment'})}
  />
);

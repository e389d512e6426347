import {useDispatch, useSelector} from 'react-redux';
import {readFailure} from '#/api/requests';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import type {RootState} from '#/core/state';
import {bootstrap} from '#/session/bootstrap/actions';

const getFailure = ({bootstrap}: RootState) => (bootstrap.isLoading ? null : bootstrap.error);

/** The skeleton of the VIP Plus screens, shown until the bootstrap payload has loaded. */
export function MembershipPlaceholder() {
  const failure = useSelector(getFailure);
  const dispatch = useDispatch();
  return (
    <PlaceholderScreen
      failure={failure && readFailure(failure)}
      heights={[76, 76, 44]}
      onRetry={() => dispatch(bootstrap())}
    />
  );
}

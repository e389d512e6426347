import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import type {RootState} from '#/core/state';
import {bootstrap} from '#/session/bootstrap/actions';

const getFailure = ({bootstrap}: RootState) => (bootstrap.isLoading ? null : bootstrap.error);

/** Shown until we know what the user has subscribed to, or could subscribe to. */
export function MembershipPlaceholder() {
  const failure = useSelector(getFailure);
  const dispatch = useDispatch();
  return (
    <PlaceholderScreen
      failure={failure?.getMessage()}
      heights={[76, 76, 44]}
      onRetry={() => dispatch(bootstrap())}
    />
  );
}

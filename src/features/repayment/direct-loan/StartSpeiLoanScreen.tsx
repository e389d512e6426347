import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {translate} from '#/localisation/i18n';
import {getDeviceLocationDetails} from '#/session/auth/actions';
import {NothingToShow} from '../components/NothingToShow';
import {getLoanOptions} from './actions';
import {LoanForm} from './LoanForm';
import {getDirectLoan} from './selectors';

/** Lets the user borrow cash. */
export function StartSpeiLoanScreen() {
  const {availableAmounts, canRetry, errorMessage, isAwaitingNetworkRequest} =
    useSelector(getDirectLoan);
  const dispatch = useDispatch();
  useOnOpening(() => {
    dispatch(getLoanOptions());
    // Fetch the device's location, because the request for a loan includes it.
    dispatch(getDeviceLocationDetails());
  });

  if (availableAmounts.length > 0) {
    return <LoanForm />;
  }
  return errorMessage || isAwaitingNetworkRequest ? (
    <PlaceholderScreen
      failure={errorMessage !== '' && {message: errorMessage, canRetry}}
      heights={[152, 52, 72]}
      onRetry={() => dispatch(getLoanOptions())}
    />
  ) : (
    <NothingToShow title={translate('cash_none')} />
  );
}

import {useEffectEvent, useLayoutEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {DocumentPages} from '#/components/screens/DocumentPages';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {usePdfStorage} from '#/components/screens/usePdfStorage';
import type {RootState} from '#/core/state';
import {getLoanContractTempUrlAction} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {NoLoan} from './NoLoan';

export function LoanContractScreen() {
  const loanUuid = useSelector(({repayment}: RootState) => repayment.selectedLoanUuid);
  return loanUuid ? <LoanContract key={loanUuid} loanUuid={loanUuid} /> : <NoLoan />;
}

/** The address of a contract expires. The current one is tried first if it names the loan. */
function LoanContract({loanUuid}: {loanUuid: string}) {
  const {fetchErrors, loanContractUrl} = useSelector(getRepayment);
  const failure = fetchErrors.contract;
  const [isRenewed, setIsRenewed] = useState(false);
  const address = isRenewed || loanContractUrl?.includes(loanUuid) ? loanContractUrl : null;
  const {hasFailed, isLoading, onUnreadable, pdfUri} = usePdfStorage(address);
  const dispatch = useDispatch();
  const askForAddress = () => {
    setIsRenewed(true);
    dispatch(getLoanContractTempUrlAction(loanUuid));
  };

  useOnOpening(() => address ?? askForAddress());

  const askOnceMore = useEffectEvent(() => {
    if (!isRenewed) {
      askForAddress();
    }
  });
  useLayoutEffect(() => {
    if (hasFailed) {
      askOnceMore();
    }
  }, [hasFailed]);

  return (
    <DocumentPages
      errorMessage={failure?.message}
      isLoading={isLoading || (!address && !failure)}
      onRetry={failure?.canRetry === false ? undefined : askForAddress}
      onUnreadable={onUnreadable}
      pdfUri={pdfUri}
      title={translate('loan_contract_screen')}
    />
  );
}

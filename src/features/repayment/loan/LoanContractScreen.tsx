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

/**
 * Shows the contract of a loan. Uses the cached URL if it belongs to this loan. URLs expire, so if the
 * contract doesn't load, a new URL is requested.
 */
function LoanContract({loanUuid}: {loanUuid: string}) {
  const {contractFailure: failure, loanContractUrl} = useSelector(getRepayment);
  const [isRenewed, setIsRenewed] = useState(false);
  const url = isRenewed || loanContractUrl?.includes(loanUuid) ? loanContractUrl : null;
  const {hasFailed, isLoading, onUnreadable, pdfUri} = usePdfStorage(url);
  const dispatch = useDispatch();
  const requestUrl = () => {
    setIsRenewed(true);
    dispatch(getLoanContractTempUrlAction(loanUuid));
  };

  useOnOpening(() => url ?? requestUrl());

  const requestUrlOnce = useEffectEvent(() => {
    if (!isRenewed) {
      requestUrl();
    }
  });
  useLayoutEffect(() => {
    if (hasFailed) {
      requestUrlOnce();
    }
  }, [hasFailed]);

  return (
    <DocumentPages
      errorMessage={failure?.message}
      isLoading={isLoading || (!url && !failure)}
      onRetry={failure?.canRetry === false ? undefined : requestUrl}
      onUnreadable={onUnreadable}
      pdfUri={pdfUri}
      title={translate('loan_contract_screen')}
    />
  );
}

import {type LoanNotice, NoticeActionBar} from './NoticeActionBar';

export function LoanNoticeActionBar({notice}: {notice: LoanNotice}) {
  return <NoticeActionBar {...notice} />;
}

import {type LoanNotice, NoticeActionBar} from '#/components/messages/NoticeActionBar';

export function LoanNoticeActionBar({notice}: {notice: LoanNotice}) {
  return <NoticeActionBar {...notice} />;
}

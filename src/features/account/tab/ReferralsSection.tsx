import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {ReferralsEntryPointBanner} from '#/features/referrals/entry/ReferralsEntryPointBanner';
import {getIsReferralsV2Offered} from '#/features/referrals/selectors';
import type {AppTheme} from '#/theme/theme';

/** The banner of the referral programme, if the user can take part in it. */
export function ReferralsSection({appTheme}: {appTheme: AppTheme}) {
  const isReferralsV2Offered = useSelector(getIsReferralsV2Offered);
  const programInfo = useSelector(({referral}: RootState) => referral.programInfoV2);
  return isReferralsV2Offered ? (
    <ReferralsEntryPointBanner
      analyticEventName="REFERRAL_ACCOUNT_ENTRY_POINT_CLICK"
      appTheme={appTheme}
      referralProgramInfoV2={programInfo}
    />
  ) : null;
}

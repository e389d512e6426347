import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {ReferralsEntryPointBanner} from '#/features/referrals/entry/ReferralsEntryPointBanner';
import {getHasReferralsV2} from '#/features/referrals/selectors';
import type {AppTheme} from '#/theme/theme';

/** Suggests inviting friends to users who take part in the programme. */
export function ReferralsSection({appTheme}: {appTheme: AppTheme}) {
  const hasReferralsV2 = useSelector(getHasReferralsV2);
  const programInfo = useSelector(({referral}: RootState) => referral.programInfoV2);
  return hasReferralsV2 ? (
    <ReferralsEntryPointBanner
      analyticEventName="REFERRAL_ACCOUNT_ENTRY_POINT_CLICK"
      appTheme={appTheme}
      referralProgramInfoV2={programInfo}
    />
  ) : null;
}

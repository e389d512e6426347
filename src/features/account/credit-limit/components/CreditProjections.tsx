import {useDispatch, useSelector} from 'react-redux';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {MissingPart} from '#/components/messages/MissingPart';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import type {AppTheme} from '#/theme/theme';
import {getCreditPotentialDetails} from '../../actions';
import {CreditGrowthChart} from './CreditGrowthChart';
import {CreditPotentialChart} from './CreditPotentialChart';

/** The heights of the placeholders for a chart's title and the chart itself. */
const PLACEHOLDER_HEIGHTS = [24, 340];

/** The charts of how the credit limit has grown, and of how it could grow further. */
export function CreditProjections({appTheme}: {appTheme: AppTheme}) {
  const {creditPotentialDetails} = useSelector(({account}: RootState) => account);
  const dispatch = useDispatch();
  const fetchProjections = () => dispatch(getCreditPotentialDetails());
  useOnFocus(() => creditPotentialDetails ?? fetchProjections());

  if (!creditPotentialDetails) {
    return (
      <MissingPart
        heights={PLACEHOLDER_HEIGHTS}
        onRetry={fetchProjections}
        record="creditPotentialDetails"
      />
    );
  }
  const {growth, potential} = creditPotentialDetails;
  return (
    <>
      <TavuDivider />
      <CreditGrowthChart appTheme={appTheme} creditGrowthDetails={growth} />
      {potential && (
        <>
          <TavuDivider />
          <CreditPotentialChart appTheme={appTheme} creditPotentialDetails={potential} />
        </>
      )}
    </>
  );
}

import {Text} from 'react-native';
import type {ReferralsProgramInfo} from '#/api/types/referrals';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {textStyles} from '#/components/text/textStyles';
import {ProgrammeDescription} from './ProgrammeDescription';

type ScreenDetails = ReferralsProgramInfo['referralsScreenDetails'];

/** The rewards earned so far, for a programme without a list of rewards. */
export const RewardComponent = ({screenDetails}: {screenDetails?: ScreenDetails}) =>
  screenDetails ? (
    <>
      <ProgrammeDescription description={screenDetails.description} title={screenDetails.title} />
      <ElevatedContainer>
        <Text style={textStyles.caption}>
          {screenDetails.rewardsContainer.rewardsEarnedDescription}
        </Text>
        {renderRewardText(screenDetails.rewardsContainer)}
      </ElevatedContainer>
    </>
  ) : null;

/** Renders the text about the earned rewards. In a text such as "$200 in cash", the amount is emphasised. */
function renderRewardText({rewardsEarned, rewardsEarnedV2}: ScreenDetails['rewardsContainer']) {
  if (!rewardsEarnedV2) {
    return <Text style={textStyles.body}>{rewardsEarned}</Text>;
  }
  const [amount, ...words] = rewardsEarnedV2.split(' ');
  return (
    <Text style={textStyles.body}>
      <Text style={textStyles.figure}>{amount}</Text> {words.slice(0, 2).join(' ')}
    </Text>
  );
}

import {Text} from 'react-native';
import type {WaitListReferralProgramInfo} from '#/api/types/referrals';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {textStyles} from '#/components/text/textStyles';
import {ProgrammeDescription} from '../contacts/ProgrammeDescription';

type WaitlistRewardComponentProps = {
  waitlistScreenDetails?: WaitListReferralProgramInfo['contactsScreenContainer'];
};

/** How inviting friends helps a user on the waitlist. */
export const WaitlistRewardComponent = ({waitlistScreenDetails}: WaitlistRewardComponentProps) =>
  waitlistScreenDetails ? (
    <>
      <ProgrammeDescription
        description={waitlistScreenDetails.subtitle}
        title={waitlistScreenDetails.title}
      />
      <ElevatedContainer>
        <Text style={textStyles.title}>{waitlistScreenDetails.progressTitle}</Text>
        <Text style={textStyles.body}>{waitlistScreenDetails.progressSubtitle}</Text>
      </ElevatedContainer>
    </>
  ) : null;

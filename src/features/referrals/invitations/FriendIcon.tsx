import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import type {SentInvitation} from '#/api/types/referrals';
import {NameIcon} from '../contacts/NameIcon';
import {getReferralStatusColors} from './getReferralStatusColors';

const SIZE = 48;

/** The SVG path of one step in the ring around the icon, which is nearly a third of the circle. */
const STEP_PATH = 'M27.65 3.32A21 21 0 0 1 43.73 31.18';

/** The friend's initials, in a ring that fills with each step towards the reward. */
export const FriendIcon = ({invitation: {name, nextStep}}: {invitation: SentInvitation}) => (
  <View style={styles.box}>
    <Svg aria-hidden height={SIZE} style={styles.ring} viewBox={`0 0 ${SIZE} ${SIZE}`} width={SIZE}>
      {getReferralStatusColors(nextStep).map((color, step) => (
        <Path
          d={STEP_PATH}
          fill="none"
          // biome-ignore lint/suspicious/noArrayIndexKey: there are always three steps
          key={step}
          stroke={color}
          strokeLinecap="round"
          strokeWidth={3}
          transform={`rotate(${step * 120} ${SIZE / 2} ${SIZE / 2})`}
        />
      ))}
    </Svg>
    <NameIcon name={name} />
  </View>
);

const styles = StyleSheet.create({
  box: {width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center'},
  ring: {position: 'absolute'},
});

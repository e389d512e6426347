import {FlatButton, type FlatButtonProps} from './FlatButton';

export function FlatButtonSmall(props: FlatButtonProps) {
  return <FlatButton isSmall {...props} />;
}

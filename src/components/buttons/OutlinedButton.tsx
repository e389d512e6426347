import {FlatButton, type FlatButtonProps} from './FlatButton';

export function OutlinedButton(props: FlatButtonProps) {
  return <FlatButton mode="outlined" {...props} />;
}

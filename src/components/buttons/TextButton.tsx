import {FlatButton, type FlatButtonProps} from './FlatButton';

export function TextButton(props: FlatButtonProps) {
  return <FlatButton mode="text" {...props} />;
}

import {FlatButton, type FlatButtonProps} from './FlatButton';

export type OutlinedButtonProps = Pick<FlatButtonProps, 'text' | 'onPress' | 'loading' | 'style'>;

export function OutlinedButton(props: OutlinedButtonProps) {
  return <FlatButton mode="outlined" {...props} />;
}

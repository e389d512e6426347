import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/** A view that a screen reader can't enter while it is inert. It stays visible. */
export const InertView = ({isInert, ...others}: InertViewProps) => (
  // Without a view that is always there, all in it would leave the screen for a moment whenever this
  // changes, and a field would lose the keyboard.
  <View {...others} aria-hidden={isInert} collapsable={false} />
);

import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/** A view that a screen reader can't enter while it is inert. It stays visible. */
export const InertView = ({isInert, ...others}: InertViewProps) => (
  // If React Native could flatten this view away, each change of `isInert` would briefly remove its
  // children from the screen, and a field would lose the keyboard.
  <View {...others} aria-hidden={isInert} collapsable={false} />
);

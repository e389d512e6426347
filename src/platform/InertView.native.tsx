import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/** A view whose content stays visible, but is skipped by screen readers while `isInert` is true. */
export const InertView = ({isInert, ...others}: InertViewProps) => (
  // `collapsable` is off because React Native would otherwise remove and re-add the children when `isInert`
  // changes. A text field inside would then lose the keyboard.
  <View {...others} aria-hidden={isInert} collapsable={false} />
);

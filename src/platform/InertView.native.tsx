import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/** A view that a screen reader can't enter while it is inert. It stays visible. */
export const InertView = ({isInert, ...others}: InertViewProps) => (
  <View {...others} aria-hidden={isInert} />
);

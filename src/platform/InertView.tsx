import {useLayoutEffect, useRef} from 'react';
import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/** A view that neither the Tab key nor a screen reader can enter while it is inert. It stays visible. */
export function InertView({isInert, ...others}: InertViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = isInert;
  }, [isInert]);
  return <View {...others} ref={view} />;
}

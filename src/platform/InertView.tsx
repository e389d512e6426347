import {useLayoutEffect, useRef} from 'react';
import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/** A view that neither the Tab key nor a screen reader can enter while it is inert. It stays visible. */
export function InertView({isInert, ...others}: InertViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    element.inert = isInert;
    if (isInert && element.contains(focused)) {
      // An inert element loses the focus. Restore it later, unless another element has it by then.
      return () => {
        element.inert = false;
        if (document.activeElement === document.body) {
          focused?.focus({preventScroll: true});
        }
      };
    }
  }, [isInert]);
  return <View {...others} ref={view} />;
}

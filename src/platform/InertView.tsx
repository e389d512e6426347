import {useLayoutEffect, useRef} from 'react';
import {View, type ViewProps} from 'react-native';

type InertViewProps = ViewProps & {isInert: boolean};

/**
 * A view whose content stays visible, but is skipped by the Tab key and screen readers while `isInert` is
 * true.
 */
export function InertView({isInert, ...others}: InertViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    element.inert = isInert;
    if (isInert && element.contains(focused)) {
      // An element inside loses the focus now. When the view is no longer inert, return the focus, unless
      // another element has it by then.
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

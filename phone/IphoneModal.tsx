import {createContext, createElement, useContext, useEffect, useEffectEvent, useState} from 'react';
import type {ModalProps} from 'react-native';

const SLIDE_MS = 500;

const Presenter = createContext({isPresenting: false});

/**
 * Behaves like a modal on iOS. One modal can be open above the screen, and one above each open modal. iOS
 * ignores any other modal that opens before the first one has slid out.
 */
export default function Modal({visible = true, children, ...props}: ModalProps) {
  const {animationType = 'none', onShow} = props;
  const presenter = useContext(Presenter);
  const [ownPresenter] = useState({isPresenting: false});
  const [isPresented, setIsPresented] = useState(false);
  const present = useEffectEvent(() => {
    setIsPresented(true);
    onShow?.({} as never);
  });
  useEffect(() => {
    if (visible && !presenter.isPresenting) {
      presenter.isPresenting = true;
      present();
      return () => {
        setIsPresented(false);
        const endPresentation = () => {
          presenter.isPresenting = false;
        };
        if (animationType === 'none') {
          endPresentation();
        } else {
          setTimeout(endPresentation, SLIDE_MS);
        }
      };
    }
  }, [visible, presenter, animationType]);
  return isPresented
    ? createElement('Modal', props, createElement(Presenter, {value: ownPresenter}, children))
    : null;
}

import {createContext, createElement, useContext, useEffect, useEffectEvent, useState} from 'react';
import type {ModalProps} from 'react-native';

const SLIDE_MS = 500;

const Presenter = createContext({isPresenting: false});

/**
 * An iPhone presents one modal over the screen, and one more over each modal. It loses another that
 * comes while the first is there, also while that slides away.
 */
export default function Modal({visible = true, children, ...props}: ModalProps) {
  const {animationType = 'none', onShow} = props;
  const presenter = useContext(Presenter);
  const [own] = useState({isPresenting: false});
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
        const leave = () => {
          presenter.isPresenting = false;
        };
        if (animationType === 'none') {
          leave();
        } else {
          setTimeout(leave, SLIDE_MS);
        }
      };
    }
  }, [visible, presenter, animationType]);
  return isPresented
    ? createElement('Modal', props, createElement(Presenter, {value: own}, children))
    : null;
}

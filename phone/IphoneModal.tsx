import {createContext, createElement, useContext, useEffect, useState} from 'react';
import type {ModalProps} from 'react-native';

const Presenter = createContext({isPresenting: false});

/**
 * An iPhone presents one modal over the screen, and one more over each modal. It loses another that
 * comes while the first is there, also while that slides away.
 */
export default function Modal({visible = true, children, ...props}: ModalProps) {
  const presenter = useContext(Presenter);
  const [own] = useState({isPresenting: false});
  const [isPresented, setIsPresented] = useState(false);
  useEffect(() => {
    if (visible && !presenter.isPresenting) {
      presenter.isPresenting = true;
      setIsPresented(true);
      return () => {
        presenter.isPresenting = false;
        setIsPresented(false);
      };
    }
  }, [visible, presenter]);
  return isPresented
    ? createElement('Modal', props, createElement(Presenter, {value: own}, children))
    : null;
}

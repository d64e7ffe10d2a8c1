import { useState } from 'react';
import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { IS_IOS } from '../core/rtl';
import { ModalInTurn } from './ModalInTurn';

const Layer = IS_IOS ? ModalInTurn : PhoneModal;

/** What covers the whole screen. Many are never opened: they draw nothing until then. */
export function Modal(props: ModalProps) {
  const { visible = true } = props;
  const [wasOpened, setOpened] = useState(visible);
  if (visible && !wasOpened) setOpened(true);
  return wasOpened ? <Layer {...props} /> : null;
}

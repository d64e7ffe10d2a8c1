import { Modal as PhoneModal, type ModalProps } from 'react-native';

import { IS_IOS } from '../core/rtl';
import { ModalInTurn } from './ModalInTurn';
import { useEver } from './useEver';

const Layer = IS_IOS ? ModalInTurn : PhoneModal;

/** What covers the whole screen. Many are never opened: they draw nothing until then. */
export function Modal(props: ModalProps) {
  const wasOpened = useEver(props.visible ?? true);
  return wasOpened ? <Layer {...props} /> : null;
}

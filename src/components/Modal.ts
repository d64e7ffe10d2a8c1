import { Modal as PhoneModal } from 'react-native';

import { IS_IOS } from '../core/rtl';
import { ModalInTurn } from './ModalInTurn';

/** What covers the whole screen. */
export const Modal = IS_IOS ? ModalInTurn : PhoneModal;

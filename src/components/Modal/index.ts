export { afterModal, Modal, type ModalProps } from './Modal'
export { defaultModalAnimationTiming, noteScreenClosing } from './turns'

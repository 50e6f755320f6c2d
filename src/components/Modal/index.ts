export { afterModal, defaultModalAnimationTiming, Modal, type ModalProps } from './Modal'

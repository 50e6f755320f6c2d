export { defaultModalAnimationTiming, Modal, type ModalProps } from './Modal'

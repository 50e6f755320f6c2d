// Beside the kit's entry: screens open the app's own modal, which is built on this one.
export { Modal } from './src/Modal'

export { PictureClose } from './PictureClose'

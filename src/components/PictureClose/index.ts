export { PictureClose } from './PictureClose'
export { PictureTitle } from './PictureTitle'

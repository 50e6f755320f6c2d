export { PhotoGallery } from './PhotoGallery'

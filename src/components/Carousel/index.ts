export { Carousel } from './Carousel'

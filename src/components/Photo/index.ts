export { Photo } from './Photo'

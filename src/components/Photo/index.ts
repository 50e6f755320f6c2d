export { Photo } from './Photo'
export { useUnreadablePhoto } from './useUnreadablePhoto'

export { Loading } from './Loading'
export { SendingCover } from './SendingCover'

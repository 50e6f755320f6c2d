export { FormCover } from './FormCover'
export { Loading } from './Loading'
export { LoadingScreen } from './LoadingScreen'
export { SendingCover } from './SendingCover'

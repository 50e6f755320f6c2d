export { FormCover } from './FormCover'
export { Loading } from './Loading'
export { SendingCover } from './SendingCover'

export { GeneralUploadInput } from './GeneralUploadInput'

export { IntercomCall } from './IntercomCall'

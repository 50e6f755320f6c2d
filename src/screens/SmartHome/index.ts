export { default } from './SmartHomeStack'

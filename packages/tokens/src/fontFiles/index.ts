export { loadFonts } from './loadFonts'

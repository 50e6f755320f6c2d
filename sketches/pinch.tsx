/*
 * Hands the pinchable viewer a picture drawn in code, percent-encoded into a data address so that
 * nothing is fetched.
 */
import { PinchableImage } from '../src/screens/ImageDisplay/PinchableImage'

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="teal"/><circle cx="200" cy="150" r="60" fill="gold"/></svg>`

export default function Pinch() {
  return <PinchableImage source={{ uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` }} />
}

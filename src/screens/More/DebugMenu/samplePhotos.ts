/** Four coloured points each, which the phone blurs into a picture: they show without a network. */
const sunset =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVR42mNQc6tyyFvA8GVR4vP8QAAkKgXTHHw7/AAAAABJRU5ErkJggg=='
const meadow =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVR42mMQsbHRmtvP0LWx9uWRLAAfaQWyFE3LjQAAAABJRU5ErkJggg=='

export const samplePhotos = [sunset, meadow, sunset, meadow]

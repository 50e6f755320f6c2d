/** A Firebase service, or none in a build without the project's key file, where asking for it throws. */
export function optionalService<Service>(get: () => Service): Service | undefined {
  try {
    return get()
  } catch {
    return undefined // The app runs without it; whoever builds with a key file sees the service at work.
  }
}

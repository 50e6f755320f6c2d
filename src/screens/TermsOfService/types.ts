export interface WebPageProps {
  uri: string
  /** For screen readers in the browser. */
  title: string
}

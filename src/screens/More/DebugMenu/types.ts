/**
 * What a drawer needs from its owner, which keeps the visibility.
 */
export interface DrawerProps {
  visible: boolean
  onClose: () => void
}

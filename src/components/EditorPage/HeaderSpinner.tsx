import { ActivityIndicator } from '@habitra/native-ui'

/** In place of a header button's icon while its request runs. */
export const HeaderSpinner = ({ size, color }: { size?: number; color: string }) => (
  <ActivityIndicator size={size} color={color} style={{ opacity: 0.6 }} />
)

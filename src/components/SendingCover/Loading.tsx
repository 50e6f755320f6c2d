import { ActivityIndicator, WhileLoading } from '@habitra/native-ui'

export const Loading = ({ size = 44, color }: { size?: number; color?: string }) => (
  <WhileLoading>
    <ActivityIndicator size={size} color={color} />
  </WhileLoading>
)

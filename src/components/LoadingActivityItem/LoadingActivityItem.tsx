import { ListItemLoadingContainer, ListItemLoadingLabelValue, useTheme } from '@habitra/native-ui'

/** Stands for a row while a list loads. */
export function LoadingActivityItem() {
  const { spacing } = useTheme()
  return (
    <ListItemLoadingContainer style={{ marginHorizontal: spacing.md, marginBottom: spacing.xxs }}>
      <ListItemLoadingLabelValue />
    </ListItemLoadingContainer>
  )
}

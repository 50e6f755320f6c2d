import { ListItemLoadingContainer, ListItemLoadingLabelValue } from '@habitra/native-ui'

/** In place of a row whose device or scene is being read. */
export const LoadingRow = () => (
  <ListItemLoadingContainer>
    <ListItemLoadingLabelValue />
  </ListItemLoadingContainer>
)

import { Box } from '../Box'
import { Typography } from '../Typography'

export interface ListEmptyComponentProps {
  title?: string
  description?: string
}

/** What a list says when there is nothing in it. */
export const ListEmptyComponent = ({ title, description }: ListEmptyComponentProps) => (
  <Box>
    {title && (
      <Typography variation="semibold.title.three" aria-level={2}>
        {title}
      </Typography>
    )}
    {description && <Typography>{description}</Typography>}
  </Box>
)

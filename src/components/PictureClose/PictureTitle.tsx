import { Typography } from '@habitra/native-ui'

/** What a screen shows that is one picture, for screen readers: the picture has the screen to itself. */
export const PictureTitle = ({ children }: { children: string }) => (
  <Typography role="heading" aria-level={1} style={{ position: 'absolute', opacity: 0 }}>
    {children}
  </Typography>
)

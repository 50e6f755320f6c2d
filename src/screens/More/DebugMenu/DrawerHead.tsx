import { plainText, Typography } from '@habitra/native-ui'
import { usePopoverTitleID } from '../../../components/BottomDrawer'

/** What a drawer of the debug menu is for. The title names it to screen readers. */
export const DrawerHead = ({ title, description }: { title: string; description: string }) => (
  <>
    <Typography id={usePopoverTitleID()} variation="bold.title.four" aria-level={2}>
      {title}
    </Typography>
    <Typography {...plainText} variation="bold.title.six" color="mutedTextGrayscale">
      {description}
    </Typography>
  </>
)

import { GenericFile, Launch, Picture, QuestionCircleBorder, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import Svg, { Path, Rect } from 'react-native-svg'
import { IconTile } from '../../components/IconTile'

const textDocumentTypes = /^text\//
const wordDocumentType = /^application\/(msword|vnd\.openxmlformats-officedocument\.wordprocessingml\.document)$/
const imageTypes = /^image\//

/** The picture of an attachment, by the type of its content; a link without one has its own. */
export function getIcon(contentType: string | undefined, isLink: boolean) {
  if (contentType && (textDocumentTypes.test(contentType) || wordDocumentType.test(contentType))) {
    return DocumentAttachmentIcon
  }
  if (contentType === 'application/pdf') return PdfAttachmentIcon
  if (contentType && imageTypes.test(contentType)) return ImageAttachmentIcon
  return isLink ? LinkAttachmentIcon : UnknownAttachmentIcon
}

type Tile = { paper: string; ink: string }

/** Two palettes: the first for light mode. */
function useTile(light: Tile, dark: Tile) {
  return useTheme().isDarkMode ? dark : light
}

const createIcon = (Glyph: IconComponent, light: Tile, dark: Tile) =>
  function AttachmentIcon() {
    const { paper, ink } = useTile(light, dark)
    return (
      <IconTile backgroundColor={paper}>
        <Glyph size={26} color={ink} />
      </IconTile>
    )
  }

export const ImageAttachmentIcon = createIcon(
  Picture,
  { paper: '#E4F3EA', ink: '#1F7A4A' },
  { paper: '#CFE8DA', ink: '#145636' },
)
export const DocumentAttachmentIcon = createIcon(
  GenericFile,
  { paper: '#E3EEFB', ink: '#1D5FAE' },
  { paper: '#CFE0F5', ink: '#143F75' },
)
export const LinkAttachmentIcon = createIcon(
  Launch,
  { paper: '#E1F4F6', ink: '#1E717B' },
  { paper: '#C9E9ED', ink: '#154F57' },
)
export const UnknownAttachmentIcon = createIcon(
  QuestionCircleBorder,
  { paper: '#ECEEF1', ink: '#4A525D' },
  { paper: '#D5DAE0', ink: '#2E3237' },
)

export function PdfAttachmentIcon() {
  const { paper, ink } = useTile({ paper: '#FDE7E7', ink: '#D12B2B' }, { paper: '#F7CDCD', ink: '#8E1B1B' })
  return (
    <Svg aria-hidden width={44} height={44} viewBox="0 0 44 44" fill="none">
      <Rect width={44} height={44} rx={4} fill={paper} />
      <Path d={page} stroke={ink} strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
      <Path d={letters} stroke={ink} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
      <Rect x={13} y={31.5} width={18} height={2} rx={1} fill={ink} />
    </Svg>
  )
}

const page = 'M12 7.5h14l7 7V36a1.5 1.5 0 0 1-1.5 1.5h-19A1.5 1.5 0 0 1 11 36V9a1.5 1.5 0 0 1 1-1.5zM26 7.5v7h7'
const letters = 'M14 28v-8h2.2a2.3 2.3 0 0 1 0 4.6H14M20.5 28v-8h1.6a4 4 0 0 1 0 8zM27.8 28v-8h3.4M27.8 24h2.8'

/*
 * Draws the inside of an upload field that has nothing to show yet, or the hint over it while
 * files are dragged. The empty state offers ways to choose and lists the limits. Which ways
 * depends on platform and kind: images on a phone come from two sources through `PhotoSources`,
 * everything else through one button to browse. Both end in the same `onPress`, which tells them
 * apart by its argument.
 */
import { CloudUpload, type IconComponent } from '@habitra/icons'
import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { ComponentProps } from 'react'
import { Platform, View } from 'react-native'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { useUploadTexts } from './texts'
import type { UploadKind } from './types'

interface UploadActionsProps {
  /** With what a phone's images come from; without it for the browser's files. */
  onPress?: (source?: 'library' | 'camera') => void
  /**
   * Counts as `image` when left out, which on a phone means the two photo buttons.
   */
  uploadType?: UploadKind
  multiple?: boolean
  dragDropLabel: string
  /**
   * `onPress` is left out because it has its own property above, whose argument is a source and
   * not a press event.
   */
  buttonProps?: Omit<ComponentProps<typeof PressableOpacity>, 'onPress' | 'children'>
}

/**
 * While dragging, `dragDropLabel` is the one text that is used, so the rest can be left out.
 */
interface UploadAreaProps extends UploadActionsProps {
  /** "drag": files are held over the field. */
  state: 'empty' | 'drag'
  accept?: readonly string[]
  emptyIcon?: IconComponent
  emptyLabel?: string
  /** In kilobytes of 1024 bytes. */
  maxSize?: number
}

/** What an upload field shows while it holds nothing, and while files are held over it. */
export function UploadArea({ state, emptyIcon: Icon, emptyLabel, maxSize = 0, accept, ...actions }: UploadAreaProps) {
  const { colors } = useTheme()
  const texts = useUploadTexts()
  // Nothing can be pressed here, so the limits and buttons would only be in the way of the label.
  if (state !== 'empty') {
    return (
      <View style={{ alignItems: 'center', justifyContent: 'center' }}>
        <CloudUpload size={56} color={colors.primary} />
        <Typography {...plainText} variation="semibold.title.five" color="primary">
          {actions.dragDropLabel}
        </Typography>
      </View>
    )
  }
  // Kilobytes to megabytes: 10240 gives 10. Anything under 512 rounds to 0, and then the line
  // about the size is left out, just as it is without a limit.
  const megabytes = Math.round(maxSize / 1024)
  // The kinds are shown without their dots: `.pdf` and `.docx` become `pdf, docx`.
  return (
    <View style={{ height: 284, alignItems: 'center', justifyContent: 'center', gap: 12 }}>
      {Icon && <Icon size={40} color={colors.iconTier4} />}
      <Typography weight="semibold" color="textCaption">
        {emptyLabel}
      </Typography>
      <UploadActionButtons {...actions} />
      {megabytes ? <Limit name={texts.maxFileSize} value={`${megabytes} MB`} /> : null}
      {accept ? (
        <Limit name={texts.fileTypes} value={accept.map((entry) => entry.replace('.', '')).join(', ')} />
      ) : null}
    </View>
  )
}

/**
 * The space is written out because JSX drops the line break between the name and its value.
 */
const Limit = ({ name, value }: { name: string; value: string }) => (
  <Typography variation="regular.caption.large" color="textCaption" style={{ textAlign: 'center' }}>
    {name}{' '}
    <Typography variation="semibold.caption.large" color="textCaption">
      {value}
    </Typography>
  </Typography>
)

function UploadActionButtons({
  onPress,
  uploadType = 'image',
  multiple = false,
  dragDropLabel,
  buttonProps,
}: UploadActionsProps) {
  // A small window leaves out the hint about dragging, and the button then has to carry the full
  // phrase by itself.
  const { small: isSmall } = useWindowDimensionsQuery()
  const texts = useUploadTexts()
  // In a browser images take the path below, too, since its own chooser covers the sources.
  if (Platform.OS !== 'web' && uploadType === 'image') {
    return (
      <PhotoSources
        library={texts.chooseImage(multiple)}
        camera={texts.takePhoto(multiple)}
        disabled={buttonProps?.disabled}
        onPress={onPress}
      />
    )
  }
  // Also the label for screen readers in both sizes, as the short text of the wide layout says
  // little when it is read alone.
  const browseToAdd = texts.browseToAdd[uploadType]
  // `buttonProps` is spread after `style`, so a style in it replaces the reach for touch.
  // `onPress` comes last and is called without arguments, otherwise the press event would arrive
  // as the source.
  return (
    <View style={{ flexDirection: 'row', gap: 4 }}>
      {!isSmall && (
        <Typography weight="semibold" color="textCaption">
          {`${dragDropLabel} ${texts.or}`}
        </Typography>
      )}
      <PressableOpacity
        role="button"
        aria-label={browseToAdd}
        style={touchReach(12, 2)}
        {...buttonProps}
        onPress={() => onPress?.()}
      >
        <Typography weight="semibold" color={buttonProps?.disabled ? 'textCaption' : 'primary'}>
          {isSmall ? browseToAdd : texts.browse}
        </Typography>
      </PressableOpacity>
    </View>
  )
}

interface PhotoSourcesProps {
  /** What the two buttons say. */
  library: string
  /**
   * The names `library` and `camera` must stay the same as the sources, because the text of a
   * button is looked up by its source.
   */
  camera: string
  disabled?: boolean | null
  onPress?: (source: 'library' | 'camera') => void
}

/** Where a phone's images come from. */
export function PhotoSources({ disabled, onPress, ...labels }: PhotoSourcesProps) {
  const { or } = useUploadTexts()
  // One function builds both buttons, so they can't differ in anything but their text and the
  // source they report.
  const getButton = (source: 'library' | 'camera') => (
    <PressableOpacity role="button" disabled={disabled} onPress={() => onPress?.(source)} style={touchReach(10, 2)}>
      <Typography {...plainText} variation="semibold.title.six" color={disabled ? 'textCaption' : 'primary'}>
        {labels[source]}
      </Typography>
    </PressableOpacity>
  )
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 40 }}>
      {getButton('library')}
      <Typography {...plainText} variation="semibold.title.six">
        {` ${or} `}
      </Typography>
      {getButton('camera')}
    </View>
  )
}

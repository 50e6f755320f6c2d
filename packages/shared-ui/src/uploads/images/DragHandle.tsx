import { View, type ViewProps, type ViewStyle } from 'react-native'

export type Corner = 'tl' | 'tr' | 'bl' | 'br'

interface DragHandleProps extends ViewProps {
  size: number
  corner: Corner
}

/** How far beside the handle a finger may come down. */
const REACH = 16

/** The grip at a corner of the crop box, its middle on the corner. */
export function DragHandle({ size, corner, style, ...props }: DragHandleProps) {
  const offset = -size / 2 - REACH
  return (
    <View
      id={`handle-${corner}`}
      {...props}
      style={[
        { position: 'absolute', padding: REACH },
        { [corner.startsWith('t') ? 'top' : 'bottom']: offset, [corner.endsWith('l') ? 'left' : 'right']: offset },
        { cursor: cursors[corner] } as ViewStyle,
        style,
      ]}
    >
      <View
        style={{
          width: size,
          height: size,
          borderWidth: 1,
          borderColor: 'rgba(255, 255, 255, 0.7)',
          backgroundColor: 'rgba(0, 0, 0, 0.2)',
        }}
      />
    </View>
  )
}

const cursors: Record<Corner, string> = { tl: 'nw-resize', tr: 'ne-resize', bl: 'sw-resize', br: 'se-resize' }

import { View, type ViewProps, type ViewStyle } from 'react-native'

export type Corner = keyof typeof corners

interface DragHandleProps extends ViewProps {
  size: number
  corner: Corner
}

/** How far beside the handle a finger may come down. */
const REACH = 16

/** The grip at a corner of the crop box, its middle on the corner. */
export function DragHandle({ size, corner, style, ...props }: DragHandleProps) {
  const offset = -size / 2 - REACH
  const { vertical, horizontal, cursor } = corners[corner]
  return (
    <View
      id={`handle-${corner}`}
      {...props}
      style={[
        { position: 'absolute', [vertical]: offset, [horizontal]: offset, padding: REACH, cursor } as ViewStyle,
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

const corners = {
  tl: { vertical: 'top', horizontal: 'left', cursor: 'nw-resize' },
  tr: { vertical: 'top', horizontal: 'right', cursor: 'ne-resize' },
  bl: { vertical: 'bottom', horizontal: 'left', cursor: 'sw-resize' },
  br: { vertical: 'bottom', horizontal: 'right', cursor: 'se-resize' },
}

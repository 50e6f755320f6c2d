import { Children, isValidElement, type ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'

export interface GridProps extends ViewProps {
  /** Between neighbours. */
  gap?: number
  /** One when absent. */
  numColumns?: number
}

/** Lays out its children in rows of equal cells. */
export const Grid = ({ children, gap = 0, numColumns = 1, style, ...props }: GridProps) => (
  <View {...props} style={[{ margin: -gap / 2 }, style]}>
    {toRows(children, numColumns).map((row, index) => (
      <View key={index} style={{ flexDirection: 'row' }}>
        {row.map((cell, column) => (
          <View key={column} style={{ flex: 1, margin: gap / 2 }}>
            {cell}
          </View>
        ))}
      </View>
    ))}
  </View>
)

/** The last row is filled up with empty cells, so that its children are no wider than the others. */
function toRows(children: ReactNode, numColumns: number) {
  const cells = Children.toArray(children).filter((child) => isValidElement(child))
  return Array.from({ length: Math.ceil(cells.length / numColumns) }, (_row, row) =>
    Array.from({ length: numColumns }, (_cell, column) => cells[row * numColumns + column]),
  )
}

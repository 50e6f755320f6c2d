/*
 * Lays the images out as rows in a scroll area of limited height. Dragging a row and the row's own
 * move actions end in the same onOrderChange, which gets the whole list in its new order. Each
 * row's view is put into the caller's `rows` under the image's id, and null takes its place when
 * the row goes.
 */
import { useWindowDimensionsQuery } from '@habitra/hooks'
import type { RefObject } from 'react'
import { useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import { SortableList } from '../../SortableList'
import type { UploadImageItem } from '../types'
import { useNewestInView } from '../useNewestInView'
import { ImageUploadListItem } from './ImageUploadListItem'

interface ImageUploadListProps {
  files: UploadImageItem[]
  multiple: boolean
  aspectRatio?: number
  maxWidth?: number
  /** Takes the images' rows by their ids. */
  rows: RefObject<Map<string, View | null>>
  onOrderChange: (files: UploadImageItem[]) => void
  onRemoveFile: (image: UploadImageItem) => void
  onCrop: (image: UploadImageItem) => void
}

/** Images that are put in order, cropped and removed. */
export function ImageUploadList({ files, multiple, rows, onOrderChange, ...props }: ImageUploadListProps) {
  const scroll = useAnimatedRef<Animated.ScrollView>()
  const { small: isNarrow } = useWindowDimensionsQuery()
  // A narrow window gives the list 85% of its height less 300, but at least 104: a height of 800
  // gives 380, and 400 gives 104 rather than 40.
  const { height } = useWindowDimensions()
  const move = (file: UploadImageItem, index: number) => {
    // The index counts places after the image has been taken out: moving a to 2 in [a, b, c]
    // leaves [b, c] and gives [b, c, a].
    const others = files.filter(({ id }) => id !== file.id)
    onOrderChange([...others.slice(0, index), file, ...others.slice(index)])
  }
  return (
    <Animated.ScrollView
      ref={scroll}
      nestedScrollEnabled
      onContentSizeChange={useNewestInView(scroll, files)}
      showsVerticalScrollIndicator={false}
      style={{ flexGrow: 0, marginVertical: 16, maxHeight: isNarrow ? Math.max(0.85 * height - 300, 104) : 300 }}
    >
      <SortableList
        items={files}
        getKey={({ id }) => id}
        renderItem={({ item, index }) => (
          <View ref={(row) => void rows.current.set(item.id, row)}>
            <ImageUploadListItem
              file={item}
              index={index}
              count={files.length}
              canSort={multiple && files.length > 1}
              onMove={(to) => move(item, to)}
              {...props}
            />
          </View>
        )}
        scrollableRef={scroll}
        rowGap={8}
        activeItemScale={1.05}
        itemExiting={null} // A removed row would keep the keyboard's focus until it has faded.
        onDrop={onOrderChange}
      />
    </Animated.ScrollView>
  )
}

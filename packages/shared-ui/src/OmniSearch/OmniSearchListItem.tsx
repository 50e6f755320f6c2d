import { useTheme } from '@habitra/tokens'
import { useEffect, useRef, type ReactNode } from 'react'
import { Platform, View } from 'react-native'
import { Hoverable } from '../Hoverable'
import {
  ListItemLoadingContainer,
  ListItemLoadingLabelValue,
  ListItemTouchableContainer,
  type ListItemTouchableProps,
} from '../ListItem'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import type { OmniSearchKeyEvent } from './useOmnisearchFlatList'

interface OmniSearchListItemProps extends Pick<
  ListItemTouchableProps,
  'leftDetail' | 'rightDetail' | 'style' | 'testID' | 'to' | 'onPress'
> {
  label: ReactNode
  value?: ReactNode
  /** A short text after the label. */
  modifier?: string
  /** Of the value. */
  numberOfLines?: number
  onKeyDown?: (event: OmniSearchKeyEvent) => void
  /** The arrow keys have come to the row, which then takes the keyboard. */
  focused?: boolean
}

export function OmniSearchListItem({
  label,
  value,
  modifier,
  numberOfLines,
  rightDetail,
  onKeyDown,
  focused = false,
  style,
  ...props
}: OmniSearchListItemProps) {
  const { colorByMode, colors, rounding, spacing } = useTheme()
  const row = useRef<View>(null)
  useEffect(() => {
    if (focused && Platform.OS === 'web') row.current?.focus()
  }, [focused])
  return (
    <Hoverable>
      {({ hovered }) => (
        <ListItemTouchableContainer
          {...props}
          {...{ onKeyDown }}
          role="menuitem"
          touchableRef={row}
          rightDetail={
            isText(rightDetail) ? (
              <Typography variation="semibold.caption.small" color="textLabel">
                {rightDetail}
              </Typography>
            ) : (
              rightDetail
            )
          }
          touchableStyle={({ pressed }) => ({
            marginHorizontal: 12,
            borderRadius: rounding.lg,
            backgroundColor: pressed || hovered || focused ? colors.backgroundContainerHover : colors.backgroundRaised,
          })}
          style={style}
        >
          <View style={{ flex: 1, paddingVertical: spacing.md }}>
            <View style={{ flexDirection: 'row', alignItems: 'center' }}>
              {isText(label) ? (
                <Typography
                  {...plainText}
                  variation="semibold.title.five"
                  color="textTitle"
                  numberOfLines={1}
                  style={{ flexShrink: 1 }}
                >
                  {label}
                </Typography>
              ) : (
                label
              )}
              {modifier && (
                <Typography
                  style={{
                    fontSize: 14,
                    lineHeight: 20,
                    color: colorByMode('gray600', 'gray400'),
                    marginLeft: spacing.xxs,
                  }}
                >
                  {modifier}
                </Typography>
              )}
            </View>
            {isText(value) ? (
              <Typography variation="regular.caption.large" color="textLabel" numberOfLines={numberOfLines}>
                {value}
              </Typography>
            ) : (
              value
            )}
          </View>
        </ListItemTouchableContainer>
      )}
    </Hoverable>
  )
}

const isText = (content: ReactNode) => typeof content === 'string'

export const OmniSearchLoadingListItem = () => (
  <ListItemLoadingContainer style={{ marginHorizontal: 12, backgroundColor: 'transparent' }}>
    <ListItemLoadingLabelValue />
  </ListItemLoadingContainer>
)

import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { RefObject } from 'react'
import { useWindowDimensions } from 'react-native'
import { Popover, PopoverPanel, type PopoverProps } from '../Popover'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'
import { CountryFlatlist, type CountryFlatlistProps } from './CountryFlatlist'

interface CountryPickerProps extends CountryFlatlistProps {
  selectListOpen: boolean
  onCloseMenu: () => void
  targetRef: RefObject<unknown>
  popoverStyle?: Partial<PopoverProps>
}

export function CountryPicker({ selectListOpen, onCloseMenu, targetRef, popoverStyle, ...list }: CountryPickerProps) {
  const { spacing } = useTheme()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const { height } = useWindowDimensions()
  return (
    <Popover
      visible={selectListOpen}
      onClose={onCloseMenu}
      targetRef={targetRef}
      aria-label={list.title}
      {...popoverStyle}
    >
      <PopoverPanel width={360} style={{ height: isNarrow ? height * 0.8 : 480 }}>
        <Typography
          {...plainText}
          focusable={false} // Where a browser begins. In the search a phone would cover the list with its keys.
          variation="semibold.title.four"
          style={{ marginBottom: spacing.md, textAlign: 'center' }}
        >
          {list.title}
        </Typography>
        <CountryFlatlist {...list} />
      </PopoverPanel>
    </Popover>
  )
}

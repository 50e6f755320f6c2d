import { ArrowLeft } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { moveFocusOn } from '@habitra/utils'
import { useEffect, useRef, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { PressableOpacity } from '../PressableOpacity'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { useMenuTexts } from './strings'

interface MenuActionsProps extends PropsWithChildren {
  title?: string
  /** There is a way back only with it. */
  back?: () => void
}

/** What an option shows in place of the menu's list. */
export function MenuActions({ title, back, children }: MenuActionsProps) {
  const { colorByMode } = useTheme()
  const texts = useMenuTexts()
  const backRow = useRef<View>(null)
  // The option that was pressed has gone.
  useEffect(() => moveFocusOn(backRow.current), [])
  const look = { ...plainText, type: 'title6', color: 'gray600' } as const
  return (
    <View role="group" aria-label={title} style={{ gap: 16 }}>
      {back && (
        <View ref={backRow} style={{ alignItems: 'flex-start' }}>
          <PressableOpacity role="button" onPress={back} style={{ flexDirection: 'row', alignItems: 'center' }}>
            <View style={{ marginRight: 10 }}>
              <ArrowLeft size={16} color={colorByMode('gray600', 'gray300')} />
            </View>
            <Typography {...look} selectable={false} style={{ color: colorByMode('gray600', 'gray200') }}>
              {texts.back}
            </Typography>
          </PressableOpacity>
        </View>
      )}
      {title && (
        <Typography {...look} style={{ color: colorByMode('gray600', 'gray200'), textTransform: 'uppercase' }}>
          {title}
        </Typography>
      )}
      {children}
    </View>
  )
}

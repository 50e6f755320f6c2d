import { useTheme } from '@habitra/tokens'
import type { PressableProps } from 'react-native'
import { Pressable } from '../PressableOpacity'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'

interface ToastActionProps extends PressableProps {
  isSmall?: boolean
}

/** A pill on a toast that can be pressed. */
export function ToastAction({ children, isSmall = false, style, ...props }: ToastActionProps) {
  const { colorByMode, spacing } = useTheme()
  return (
    <Pressable
      role="button"
      hitSlop={8}
      {...props}
      style={(state) => [
        {
          alignItems: 'center',
          justifyContent: 'center',
          height: isSmall ? 28 : 36,
          paddingHorizontal: isSmall ? spacing.xs : spacing.sm,
          borderRadius: 100,
          backgroundColor: colorByMode('gray100', 'gray700'),
          opacity: state.pressed ? 0.8 : 1,
        },
        typeof style === 'function' ? style(state) : style,
      ]}
    >
      {typeof children === 'string' ? (
        <Typography
          {...plainText}
          variation={isSmall ? 'semibold.caption.medium' : 'semibold.title.five'}
          selectable={false}
          style={{ color: colorByMode('gray900', 'gray100') }}
        >
          {children}
        </Typography>
      ) : (
        children
      )}
    </Pressable>
  )
}

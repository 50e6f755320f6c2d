import { useWindowDimensionsQuery } from '@habitra/hooks'
import { CheckCircle, ExclamationCircle, HabitraLogo, Information, Warning, type IconComponent } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { otherwise } from '@habitra/utils'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { Button, type ButtonProps } from '../Button'
import { Spacer } from '../Spacer'
import { Stack } from '../Stack'
import { Typography } from '../Typography'
import { ErrorGraphic, KnowledgeGraphic, SuccessGraphic, WarningGraphic } from './graphics'

export type ResultStatus = 'success' | 'warning' | 'error' | 'info' | 'knowledge'

export interface ResultProps {
  title?: string
  description?: string
  status?: ResultStatus
  /** In place of the icon of the status. */
  Icon?: IconComponent
  /** Of `Icon`. */
  iconColor?: ThemeColor
  /** Shows the illustration of the status in place of its icon. */
  graphic?: boolean
  /** An illustration of the caller's. */
  Graphic?: ComponentType
  actions?: readonly (Omit<ButtonProps, 'children'> & { label: string })[]
}

/** How something ended, or why there is nothing to see, with what can be done next. */
export function Result({ title, description, status, Icon, iconColor, graphic, Graphic, actions = [] }: ResultProps) {
  const { spacing } = useTheme()
  const { small: isSmall } = useWindowDimensionsQuery()
  const gap = <Spacer height={isSmall ? spacing.sm : spacing.md} />

  const drawPicture = () => {
    if (Graphic) return <Graphic />
    return graphic ? (
      <StatusGraphic status={status} />
    ) : (
      <StatusIcon status={status} Icon={Icon} iconColor={iconColor} />
    )
  }
  return (
    <View style={{ width: '100%', alignItems: 'center', justifyContent: 'center' }}>
      <View style={{ width: '100%', maxWidth: 467, alignItems: 'center' }}>
        {drawPicture()}
        {gap}
        <Typography variation={isSmall ? 'semibold.title.two' : 'semibold.title.one'} style={{ textAlign: 'center' }}>
          {title}
        </Typography>
        {gap}
        <Typography style={{ textAlign: 'center' }}>{description}</Typography>
        <Spacer height={spacing.xl} />
        <Stack direction={isSmall ? 'column-reverse' : 'row'} flexChildren={!isSmall} spacing={spacing.xl} width="100%">
          {actions.map(({ label, style, ...action }, index) => (
            <Button key={index} {...action} style={[{ width: '100%' }, style]}>
              {label}
            </Button>
          ))}
        </Stack>
      </View>
    </View>
  )
}

const icons: Partial<Record<ResultStatus, IconComponent>> = {
  success: CheckCircle,
  warning: Warning,
  error: ExclamationCircle,
  info: Information,
}

const iconColors: Record<ResultStatus, ThemeColor> = {
  success: 'successPrimary',
  warning: 'warningPrimary',
  error: 'errorPrimary',
  info: 'infoPrimary',
  knowledge: 'infoPrimary',
}

function StatusIcon({ status, Icon, iconColor = 'primary' }: Pick<ResultProps, 'status' | 'Icon' | 'iconColor'>) {
  const { colors } = useTheme()
  if (Icon) return <Icon size={80} color={colors[iconColor]} />
  const Drawing = (status && icons[status]) ?? HabitraLogo
  return <Drawing size={80} color={colors[status ? iconColors[status] : 'primary']} />
}

function StatusGraphic({ status }: Pick<ResultProps, 'status'>) {
  const { colors, colorByMode } = useTheme()
  const primary = colors.turquoise400
  const secondary = colors.turquoise600
  switch (status) {
    case 'success':
      return (
        <SuccessGraphic
          primary={primary}
          background={colorByMode('gray300', 'gray700')}
          stars={colorByMode('white', 'gray600')}
        />
      )
    case 'warning':
      return <WarningGraphic primary={primary} background={colorByMode('gray100', 'gray700')} />
    case 'error':
      return <ErrorGraphic primary={primary} secondary={secondary} background={colorByMode('gray300', 'gray700')} />
    case 'info':
      return (
        <KnowledgeGraphic
          primary={primary}
          secondary={secondary}
          background={colorByMode('gray075', 'gray950')}
          foreground={colorByMode('gray300', 'gray800')}
          accent={colorByMode('gray075', 'gray300')}
        />
      )
    case 'knowledge':
    case undefined:
      return null
    default:
      return otherwise(status, null)
  }
}

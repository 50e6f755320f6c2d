import { plainText, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { withWholeTimes } from '../../utils/dates'
import { toText } from '../../utils/readableRecords'

interface DetailFieldProps {
  label: string
  value?: string | null
  /** What a screen reader says in place of them. */
  spokenLabel?: string
  spokenValue?: string
  /** The record is still on its way. */
  isLoading?: boolean
  /** Under a centred text. */
  isCentred?: boolean
}

/** One detail of a record: what it is, and below it the value, or "—" without one. */
export function DetailField({ label, value, spokenLabel, spokenValue, isLoading, isCentred }: DetailFieldProps) {
  const { colorByMode } = useTheme()
  const text = toText(value)
  const textAlign = isCentred ? 'center' : undefined
  return (
    <View>
      <Typography
        variation="regular.caption.large"
        aria-label={spokenLabel}
        style={{ textAlign, color: colorByMode('gray700', 'gray300') }}
      >
        {label}
      </Typography>
      {isLoading ? (
        <Skeleton width={100} textVariation="semibold.title.six" />
      ) : (
        <Typography {...plainText} variation="semibold.title.six" aria-label={spokenValue} style={{ textAlign }}>
          {text ? withWholeTimes(text) : '—'}
        </Typography>
      )}
    </View>
  )
}

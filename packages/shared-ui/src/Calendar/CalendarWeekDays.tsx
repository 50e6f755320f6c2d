import { View } from 'react-native'
import { Typography } from '../Typography'

/** The names above the columns. Screen readers say each day with its own. */
export const CalendarWeekDays = ({ names }: { names: string[] }) => (
  <View aria-hidden style={{ flexDirection: 'row', width: '100%', minHeight: 20, justifyContent: 'space-around' }}>
    {names.map((name) => (
      <Typography
        key={name}
        color="textLabel"
        weight="semibold"
        style={{ width: 40, fontSize: 12, textAlign: 'center', textTransform: 'capitalize' }}
      >
        {name}
      </Typography>
    ))}
  </View>
)

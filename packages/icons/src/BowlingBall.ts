import { BowlingBallIcon } from 'phosphor-react-native/src/icons/BowlingBall'
import { createIcon } from './createIcon'

export const BowlingBall = createIcon(BowlingBallIcon)

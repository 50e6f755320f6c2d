import { wordmark } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'

/** The product's name with its sign, whatever branding the unit has. */
export const Logo = () => (useTheme().isDarkMode ? <LogoDark /> : <LogoLight />)

export const LogoLight = () => <Wordmark color="black" stripes="#3BBBCC" />
export const LogoDark = () => <Wordmark color="white" />

/** For the middle of a page. */
export const LogoPageCenter = () => (
  <View style={{ paddingBottom: 24 }}>
    <Logo />
  </View>
)

interface Props {
  color: string
  /** The colour of the sign's stripes, which it can do without. */
  stripes?: string
}

const Wordmark = ({ color, stripes }: Props) => (
  <View accessible role="img" aria-label="Habitra Resident">
    <Svg width={191} height={84} viewBox="0 0 191 84" fill="none">
      {draw([...wordmark.name, wordmark.registered, ...wordmark.house], color)}
      {stripes && draw(wordmark.stripes, stripes)}
      {draw(wordmark.resident, color)}
    </Svg>
  </View>
)

const draw = (paths: string[], fill: string) => paths.map((path) => <Path key={path} d={path} fill={fill} />)

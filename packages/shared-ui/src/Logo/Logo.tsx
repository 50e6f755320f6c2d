import { wordmark } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import Svg, { G, Path, type SvgProps } from 'react-native-svg'

interface LogoProps extends Omit<SvgProps, 'width' | 'height' | 'viewBox'> {
  width?: number
  /** Colours the stripes of the mark, in light mode. */
  accent?: boolean
}

/** The mark beside the name. */
export const Logo = ({ width = 673, ...props }: LogoProps) => (
  <Drawing
    {...props}
    width={width}
    height={(width * 263) / 673}
    viewBox="0 0 673 236"
    mark="translate(-368 37) scale(4.6)"
    name="translate(139 -28) scale(2.83)"
  />
)

/** The mark above the name. */
export const LockupLogo = ({ width = 600, ...props }: LogoProps) => (
  <Drawing
    {...props}
    width={width}
    height={width / 2.5}
    viewBox="0 0 600 240"
    mark="translate(-103 -4) scale(4.2)"
    name="translate(2 30) scale(3.1)"
  />
)

interface DrawingProps extends SvgProps {
  accent?: boolean
  /** Where the two stand, from the places that they have in the wordmark. */
  mark: string
  name: string
}

function Drawing({ accent = false, mark, name, ...props }: DrawingProps) {
  const { colorByMode } = useTheme()
  const color = colorByMode('black', 'white')
  const draw = (paths: string[], fill = color) => paths.map((path) => <Path key={path} d={path} fill={fill} />)
  return (
    <View accessible role="img" aria-label="Habitra">
      <Svg fill="none" {...props}>
        <G transform={mark}>
          {draw(wordmark.house)}
          {draw(wordmark.stripes, accent ? colorByMode('turquoise500', 'white') : color)}
        </G>
        <G transform={name}>{draw([...wordmark.name, wordmark.registered])}</G>
      </Svg>
    </View>
  )
}

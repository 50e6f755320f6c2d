import type { IconComponent } from '@habitra/icons'
import Svg, { Path } from 'react-native-svg'

/** A pulse below a magnifying glass. */
export const DiagnoseIcon: IconComponent = ({ size = 32, color, ...props }) => (
  <Svg {...props} width={size} height={size} viewBox="0 0 33 33">
    <Path
      fill={color}
      fillRule="evenodd"
      d="M14.5 3a11.5 11.5 0 1 0 7.1 20.55l6.17 6.17a1.4 1.4 0 0 0 1.98-1.98l-6.17-6.17A11.5 11.5 0 0 0 14.5 3zm0 2.8a8.7 8.7 0 1 1 0 17.4 8.7 8.7 0 0 1 0-17.4z"
    />
    <Path fill={color} fillRule="evenodd" d="M8 14.1h3.1l1.9-5.2 3 8.2.9-3h4v1.8h-2.7l-2.1 5.4-3.1-8.4-1.1 3H8z" />
  </Svg>
)

import { outOfReach } from '@habitra/utils'
import { getHeaderTitle, Header } from '@react-navigation/elements'
import { useIsFocused } from '@react-navigation/native'
import { View } from 'react-native'
import { BackButton } from '../HeaderOptions'
import type { HeaderProps } from './options'

/** The toolkit's own header, whose back button would speak only English. */
export function ToolkitHeader({ options, ...props }: HeaderProps) {
  const back = options.headerBackVisible === false ? undefined : props.back
  return (
    // A sheet that opens above leaves the screen in its place, and the header lies outside of the screen's frame.
    <View {...(useIsFocused() ? undefined : outOfReach)}>
      <Header
        {...options}
        back={back}
        headerLeft={options.headerLeft ?? (back && ((props) => <BackButton {...props} />))}
        // Not the route's name, which nobody has written for residents.
        title={getHeaderTitle(options, '')}
        // The toolkit keeps more room free beside the title than the button on the right takes.
        headerTitleContainerStyle={[{ flexShrink: 1, maxWidth: '100%' }, options.headerTitleContainerStyle]}
        headerRightContainerStyle={[{ flexBasis: 'auto', paddingLeft: 8 }, options.headerRightContainerStyle]}
      />
    </View>
  )
}

import { ChevronLeft } from '@habitra/icons'
import { outOfReach } from '@habitra/utils'
import { getHeaderTitle, Header } from '@react-navigation/elements'
import { useIsFocused } from '@react-navigation/native'
import { View } from 'react-native'
import { a11y } from '../../utils/strings'
import { HeaderButton } from '../HeaderOptions'
import type { HeaderProps, StackOptions } from './options'

/** The toolkit's own header, whose back button would speak only English. */
export function ToolkitHeader({ back, navigation, options }: HeaderProps) {
  const goBack: StackOptions['headerLeft'] = ({ tintColor }) => (
    <HeaderButton
      icon={ChevronLeft}
      tintColor={tintColor}
      aria-label={a11y.localeStrings.go_back_a11y_label}
      onPress={navigation.goBack}
    />
  )
  return (
    // A sheet that opens above leaves the screen in its place, and the header lies outside of the screen's frame.
    <View {...(useIsFocused() ? undefined : outOfReach)}>
      <Header
        {...options}
        back={back}
        headerLeft={options.headerLeft ?? (back && goBack)}
        // Not the route's name, which nobody has written for residents.
        title={getHeaderTitle(options, '')}
        // The toolkit keeps more room free beside the title than the button on the right takes.
        headerTitleContainerStyle={[{ flexShrink: 1, maxWidth: '100%' }, options.headerTitleContainerStyle]}
        headerRightContainerStyle={[{ flexBasis: 'auto', paddingLeft: 8 }, options.headerRightContainerStyle]}
      />
    </View>
  )
}

import { Children, type PropsWithChildren } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { HStack } from '../Stack'
import { TAB_HEIGHT } from './Tab'

interface TabsProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>
}

/** Up to three `Tab`s share the width; more keep theirs and scroll sideways. */
export function Tabs({ children, style }: TabsProps) {
  const tabs = Children.toArray(children)
  const look = [{ height: TAB_HEIGHT }, style]
  if (tabs.length >= 1 && tabs.length <= 3)
    return (
      <HStack role="tablist" flexChildren style={look}>
        {tabs}
      </HStack>
    )
  return (
    <View style={look}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1 }}>
        <View role="tablist" style={{ flexGrow: 1, flexDirection: 'row' }}>
          {tabs.map((tab, index) => (
            <View key={index} style={{ flexGrow: 1 }}>
              {tab}
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  )
}

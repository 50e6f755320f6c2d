import { Typography } from '@habitra/native-ui'
import { ScrollView, View } from 'react-native'
import { categoryIcons } from '../src/screens/ServiceRequests/screens/categoryIcon'
import { CategoryTile } from '../src/screens/ServiceRequests/screens/CategoryTile'

/** What a request can be about, as it stands in the list of requests. */
export default () => (
  <ScrollView contentContainerStyle={{ padding: 16, flexDirection: 'row', flexWrap: 'wrap', gap: 8, rowGap: 16 }}>
    {[...categoryIcons.keys()].map((icon) => (
      <View key={icon} style={{ width: 100, alignItems: 'center', gap: 4 }}>
        <CategoryTile
          request={{ category: { id: icon, display_names: { en: icon }, icon }, subcategory: null }}
          size={32}
        />
        <Typography variation="regular.caption.small" style={{ textAlign: 'center' }}>
          {icon}
        </Typography>
      </View>
    ))}
  </ScrollView>
)

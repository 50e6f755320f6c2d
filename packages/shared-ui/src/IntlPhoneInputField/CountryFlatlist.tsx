import { useTheme } from '@habitra/tokens'
import { withoutAccents, type CountryEntry, type CountryKey } from '@habitra/utils'
import { useState } from 'react'
import { FlatList, View } from 'react-native'
import { DirectorySearch } from '../DirectoryList'
import { FlatListItemSeparator } from '../FlatList'
import { useOwnTexts } from '../kitTexts'
import { useRadioKeys } from '../Radio'
import { Typography } from '../Typography'
import { CountryItem } from './CountryItem'
import { english, spanish } from './strings'
import type { CountrySelectorStyles } from './types'

export interface CountryFlatlistProps extends CountrySelectorStyles {
  testID?: string
  title: string
  country: CountryKey
  topCountries: CountryEntry[]
  otherCountries: CountryEntry[]
  onChangeCountry: (country: CountryKey) => void
}

export function CountryFlatlist({
  testID,
  title,
  country,
  topCountries,
  otherCountries,
  onChangeCountry,
  style,
  contentContainerStyle,
  separatorStyle,
  countryItemStyles,
}: CountryFlatlistProps) {
  const { spacing } = useTheme()
  const { noCountries } = useOwnTexts(english, spanish)
  const [sought, setSought] = useState('')
  // The Tab key stops at every country: the list draws only those near the view, and knows no places among them.
  const { groupRef } = useRadioKeys({ start: 0 })
  const drawItem = (item: CountryEntry) => (
    <CountryItem
      key={item.slug}
      country={item}
      isSelected={item.slug === country}
      onPress={() => onChangeCountry(item.slug)}
      {...countryItemStyles}
    />
  )

  return (
    <>
      <DirectorySearch value={sought} onChangeText={setSought} onClearInput={() => setSought('')} />
      <View ref={groupRef} style={{ flexShrink: 1 }}>
        <FlatList
          testID={testID}
          role="radiogroup"
          aria-label={title}
          data={sought ? findCountries([...topCountries, ...otherCountries], sought) : otherCountries}
          keyExtractor={({ slug }) => slug}
          renderItem={({ item }) => drawItem(item)}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            !sought && topCountries.length ? (
              <View style={{ gap: 8 }}>
                {topCountries.map(drawItem)}
                <FlatListItemSeparator style={[{ marginBottom: spacing.xs }, separatorStyle]} />
              </View>
            ) : null
          }
          ListEmptyComponent={<Typography style={{ padding: spacing.xs }}>{noCountries}</Typography>}
          keyboardShouldPersistTaps="handled"
          style={[{ marginTop: spacing.xs }, style]}
          contentContainerStyle={contentContainerStyle}
        />
      </View>
    </>
  )
}

const Gap = () => <View style={{ height: 8 }} />

/** By a part of the name, with or without its accents, or by the calling code. */
function findCountries(countries: CountryEntry[], sought: string) {
  const plain = (text: string) => withoutAccents(text).toLowerCase()
  return countries.filter(({ name, callingCode }) => plain(`${name} +${callingCode}`).includes(plain(sought.trim())))
}

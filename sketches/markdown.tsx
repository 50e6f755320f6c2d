/*
 * Renders one fixed message through `Markdown`, with nested lists, links, a quote and a table.
 */
import { ScrollView } from 'react-native'
import { Markdown } from '../src/components/Markdown'

/**
 * The doubled backslash leaves one in the text, which escapes the underscore; the two spaces
 * ending that line make a hard break.
 */
const message = `# The pool opens on **Friday**

Bring a *towel* and your ~~old~~ **new** key card, john\\_doe.  
Questions? Ask [the **front desk**](https://desk.example/pool) or [call us](tel:+15550100).

> No running.
>
> No glass.

5. Sign the [rules](https://desk.example/rules)
6. Pick a locker
   - upper row, **dry**
   - lower row

- Sauna

  Opens in March.
- \`Gym\`
  1. Weights

| Day | Hours |
|-----|-------|
| Fri | 9-17  |
`

export default function Message() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <Markdown markdown={message} />
    </ScrollView>
  )
}

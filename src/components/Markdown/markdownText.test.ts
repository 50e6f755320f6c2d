import { lexer as wholeLexer } from 'marked'
import { lexer, markdownText } from './markdownText'

test.each([
  [
    'marks go, and pieces are joined by blanks',
    'Hello **world**! See [the *rules*](https://a.example)',
    'Hello world ! See the rules',
  ],
  ['blocks follow one another', '# Pool\n\nOpens at *noon*.\n\n> Bring a towel', 'Pool Opens at noon . Bring a towel'],
  ['lists, code, tables and HTML add nothing', '- a\n- b\n\n`x`\n\n|a|\n|-|\n|b|\n\n<hr>', ''],
  ['pictures add nothing', '![IMG_2034.jpg](https://a.example/1.jpg) New beds [![map](/2.png)](/map)', 'New beds'],
  ['escaped characters stay in their words', 'john\\_doe A \\& B', 'john_doe A & B'],
  ['nothing gives nothing', '', ''],
])('%s', (_why, markdown, text) => {
  expect(markdownText(markdown)).toBe(text)
})

test.each([
  'Pool\n====\n\nOpen\nagain\n --- \n',
  '- a\n  > quoted\n  > > twice\n- b\n  ===\n\n   > and\nthis',
  'Text\n<hr>\n<div>\n*not read*\n</div>\n\n  <!-- a --> b <i>c</i>',
])('nothing that the library reads is passed over: %j', (markdown) => {
  expect(lexer(markdown)).toEqual(wholeLexer(markdown))
})

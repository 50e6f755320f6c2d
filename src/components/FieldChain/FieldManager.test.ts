import { FieldManager } from './FieldManager'

function chainOf(...names: string[]) {
  const manager = new FieldManager()
  const calls: string[] = []
  const add = (name: string, element = name) =>
    manager.addField({
      name,
      el: {
        focus: () => {
          manager.focused = name
          calls.push(element)
        },
        blur: () => calls.push(`${element} left`),
      },
    })
  names.forEach((name) => add(name))
  return { manager, calls, add }
}

test('the focus goes from field to field and around both ends', () => {
  const { manager, calls } = chainOf('email', 'password', 'zip')
  manager.next()
  manager.next()
  manager.next()
  manager.prev()
  manager.focusElement('password')
  manager.blur()
  expect(calls).toEqual(['password', 'zip', 'email', 'zip', 'password', 'password left'])
})

test('a field that comes back keeps its place and takes the focus itself', () => {
  const { manager, calls, add } = chainOf('email', 'password')
  add('email', 'new email')
  manager.focusElement('email')
  manager.next()
  expect(calls).toEqual(['new email', 'password'])
})

test('without fields there is nothing to do', () => {
  const { manager, calls } = chainOf()
  manager.next()
  manager.prev()
  manager.focusElement('email')
  manager.blur()
  expect(calls).toEqual([])
})

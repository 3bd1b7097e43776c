/*
 * Checks how a row stands while 'home' is the selected key, with one line of the table for each
 * case. Only the fields that a line lists are compared, so the rest of the result may differ.
 */
import { stateOf } from './navigationState'

/**
 * Two rules that ignore the selected key: the first answers true, the second false.
 */
const [always, never] = [true, false].map((is) => () => is)

const subItems = [{ key: 'cover', disabled: true }, { key: 'care' }]

test.each([
  ['its own key', { key: 'home' }, { isSelected: true, isCurrent: true, isDisabled: false }],
  ['a sub-entry', { key: 'health', subItems: [{ key: 'home' }] }, { isSelected: true, isCurrent: false }],
  ['its own rule', { key: 'health', isSelected: always }, { isSelected: true }],
  [
    'a rule against its sub-entry',
    { key: 'a', isSelected: never, subItems: [{ key: 'home' }] },
    { isSelected: false },
  ],
  ['no sub-entry', { key: 'home', subItems: [] }, { isDisabled: true, firstEnabled: undefined }],
  ['only disabled ones', { key: 'health', subItems: subItems.slice(0, 1) }, { isDisabled: true }],
  ['one that can be pressed', { key: 'health', subItems }, { isDisabled: false, firstEnabled: subItems[1] }],
])('a row with %s', (_, entry, state) => {
  expect(stateOf(entry, 'home')).toMatchObject(state)
})

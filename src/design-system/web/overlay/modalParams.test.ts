/*
 * Runs stepTo against a small model of the browser's history, a list whose last entry is the
 * current one. Each row of the table applies its changes in turn and compares the index of the
 * current entry and its hash. Going back drops the entries behind it, so the model has no way
 * forward.
 */
import { parseHash, stepTo, type ModalParams } from './modalParams'

/** A browser's history as far as overlays move in it. */
function history(hash: string) {
  // An earlier page and the one under test, so index 1 means that nothing has been added. The
  // state is missing, so an overlay in the starting hash has no known depth and counts as opened
  // by a link.
  const entries: { hash: string; state?: unknown }[] = [{ hash: '' }, { hash }]
  function change(changes: ModalParams, isWhole?: boolean) {
    const step = stepTo(entries.at(-1)!, changes, isWhole)
    if (!step) return
    if ('back' in step) {
      entries.splice(-step.back)
      // The entry that was reached is changed in its turn. With `isWhole`, stepTo never answers
      // with another step back, so this ends after one round.
      change(step.whole, true)
    } else if (step.replace) entries.splice(-1, 1, step)
    else entries.push(step)
  }
  return {
    set(...all: ModalParams[]): [number, string] {
      for (const changes of all) change(changes)
      return [entries.length - 1, entries.at(-1)!.hash]
    },
  }
}

const open = (modal: string) => ({ modal })
const close = { modal: undefined }
/**
 * Without a name it closes the sidebar.
 */
const sidebar = (name?: string) => ({ sidebar: name })

// For example, opening `a` and then `b` stores depth 1 and then 2 for the modal, at indexes 2 and
// 3. Closing therefore goes back 2 entries, to index 1.
test.each<[string, string, ModalParams[], [number, string]]>([
  ['opening adds an entry', '', [open('cover')], [2, '#modal=cover']],
  ['closing takes it away', '', [open('cover'), close], [1, '']],
  ['closing twice changes nothing more', '', [open('cover'), close, close], [1, '']],
  ['an anchor adds none', '', [open('cover'), { anchor: 'dental' }], [2, '#modal=cover&anchor=dental']],
  ['an anchor leaves with its modal', '', [open('a'), { anchor: 'dental' }, open('b')], [3, '#modal=b']],
  ['a modal that followed another leaves with it', '', [open('a'), open('b'), close], [1, '']],
  ['a sidebar leaves its modal open', '', [open('a'), sidebar('b'), sidebar()], [2, '#modal=a']],
  [
    'what changes as one closes is kept',
    '',
    [open('a'), sidebar('b'), { ...sidebar(), anchor: 'dental' }],
    [2, '#modal=a&anchor=dental'],
  ],
  ['what changed meanwhile is kept', '#tab=1', [sidebar('b'), { tab: '2' }, sidebar()], [1, '#tab=2']],
  ['what was taken out meanwhile stays out', '#tab=1', [open('a'), { tab: undefined }, close], [1, '']],
  [
    'a modal that closes below a sidebar leaves no entry',
    '',
    [open('a'), sidebar('b'), close],
    [2, '#sidebar=b'],
  ],
  ['and it doesn’t return', '', [open('a'), sidebar('b'), close, sidebar()], [1, '']],
  [
    'nor does a sidebar that a modal has replaced',
    '',
    [sidebar('b'), { ...open('a'), ...sidebar() }, close],
    [2, ''],
  ],
  ['what a link has opened closes in place', '#modal=a', [close], [1, '']],
  ['and so does what followed it', '#modal=a', [open('b'), close], [2, '']],
  ['the page’s own parameters stay', '#tab=2', [open('a')], [2, '#tab=2&modal=a']],
])('%s', (_, hash, changes, expected) => {
  expect(history(hash).set(...changes)).toEqual(expected)
})

// The name is encoded on its way into the hash and must come out of parseHash unchanged. A bare
// `contact` reads as an empty value and is dropped as well.
test('names keep their signs, and an empty one is none', () => {
  const [, hash] = history('').set({ modal: 'soins & “santé”' })
  expect(parseHash(String(hash))).toEqual({ modal: 'soins & “santé”' })
  expect(parseHash('#modal=&contact')).toEqual({})
})

test('the page’s own state goes along', () => {
  expect(stepTo({ hash: '', state: { from: 'home' } }, open('cover'))).toMatchObject({
    state: { from: 'home' },
  })
})

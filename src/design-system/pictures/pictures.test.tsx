/*
 * Tests how the pictures are chosen: which picture an emoji name or glyph leads to, which avatars
 * a group draws, and which character a person gets. The emoji table is mocked so that a picture's
 * source is its own key, which lets `drawn` compare what is on screen with plain glyphs.
 */
import { render, screen } from '@testing-library/react-native'
import { Logger } from '@/foundation/logger'
import { Image } from '@/platform/Image'
import { Avatar } from './Avatar'
import { AvatarGroup } from './AvatarGroup'
import { Emoji } from './Emoji'
import { getPlimsyForUser } from './getPlimsyForUser'
import { Plimsy, type PlimsyProps } from './Plimsy'

// Under Jest every asset is the same value: here each picture is its key.
jest.mock('./emojiTable.generated', () => {
  // Jest hoists this call above the imports, so the factory loads the real table by itself.
  const { pictures, shortNames } = jest.requireActual('./emojiTable.generated')
  return { shortNames, pictures: Object.fromEntries(Object.keys(pictures).map((key) => [key, key])) }
})

const drawn = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source)

describe('Emoji', () => {
  // Covers colons, skin tones and the variation selector U+FE0F, which are all dropped before the
  // lookup. The joiner U+200D has to stay, since it is part of the key.
  test.each([
    ['partying_face', '🥳'],
    [':partying_face:', '🥳'],
    ['👍🏽', '👍'],
    ['⚠', '⚠'],
    ['⚠\uFE0F', '⚠'],
    ['👩🏿\u200D⚕\uFE0F', '👩\u200D⚕'],
    ['EmojiconDoc', 'EmojiconDoc'],
  ])('%s draws the picture of %s', (visual, picture) => {
    render(<Emoji visual={visual} />)
    expect(drawn()).toEqual([picture])
  })

  test('a glyph without a picture is drawn as text', () => {
    render(<Emoji visual="flag_france" />)
    // 40 is the default edge of 48 divided by 1.2. The emoji has no label and is therefore hidden
    // from screen readers, so the query must include hidden elements.
    expect(screen.getByText('🇫🇷', { includeHiddenElements: true })).toHaveStyle({ fontSize: 40 })
  })

  // "constructor" exists on every plain object, so a lookup without the own-key check would find a
  // function here.
  test.each(['constructor', ':no_such_emoji:'])('the unknown short name %s draws nothing', (visual) => {
    jest.spyOn(Logger, 'warn').mockImplementationOnce(() => {})
    render(<Emoji visual={visual} />)
    expect(screen.toJSON()).toBeNull()
  })

  test('an unknown illustration warns and draws nothing, or the fallback', () => {
    const warn = jest.spyOn(Logger, 'warn')
    render(<Emoji visual="EmojiconYeti" />)
    expect(screen.toJSON()).toBeNull()
    expect(warn).toHaveBeenCalledWith('No Emojicon emoji found for visual "EmojiconYeti"')
    render(<Emoji visual="EmojiconYeti" fallback="❓" />)
    expect(drawn()).toEqual(['❓'])
  })
})

// Each row holds the emojis and the expected emoji, size and border of each avatar. Of three, the
// last two remain: size40 shrinks to size24, and the ring goes to the front one alone.
test.each([
  [[], [['fallback', 'size40', false]]],
  [['a', null], [['a', 'size40', false]]],
  [
    ['a', 'b', 'c'],
    [
      ['b', 'size24', undefined],
      ['c', 'size24', true],
    ],
  ],
])('a group of the avatars %j', (emojis, expected) => {
  render(
    <AvatarGroup fallback={<Avatar emoji="fallback" />}>
      {emojis.map((emoji) => emoji && <Avatar key={emoji} emoji={emoji} />)}
    </AvatarGroup>,
  )
  expect(
    screen.UNSAFE_getAllByType(Avatar).map(({ props }) => [props.emoji, props.size, props.withBorder]),
  ).toEqual(expected)
})

test('unknown names draw the usual character', () => {
  const usual = JSON.stringify(render(<Plimsy />).toJSON())
  // `JSON.parse` returns `any`, which lets names outside the types through.
  const fromServer: PlimsyProps = JSON.parse(
    '{ "visual": "yeti", "color": "constructor", "expression": "smug" }',
  )
  expect(JSON.stringify(render(<Plimsy {...fromServer} />).toJSON())).toBe(usual)
})

test('a person keeps one character, as a user and as a beneficiary, and a family gets different ones', () => {
  expect(getPlimsyForUser({ id: 900, userId: 171, type: 'primary' })).toEqual(getPlimsyForUser({ id: '171' }))
  expect(getPlimsyForUser({ id: 171, type: 'child' }).visual).toBe('baby')
  // The ids differ by one in the last digit, so their draws are 3, 4, 5 and 6, which give orange,
  // green, indigo and blue.
  expect(new Set([171, 172, 173, 174].map((id) => getPlimsyForUser({ id }).color)).size).toBe(4)
})

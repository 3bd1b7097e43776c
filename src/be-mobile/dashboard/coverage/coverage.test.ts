import type { BeDependent, DependentType } from '@/api-sdk/be/records/family'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { filterVisible, mapCoveragesToHealthCoverage, type CoverageItemBlock } from './catalogue/coverageItem'
import { coverageItems } from './catalogue/coverageItems'
import { getCoverageItemBlocks } from './catalogue/getCoverageItemBlocks'
import type { CoverageItemId } from './catalogue/ids'
import { linkedScreen, readCoverageMarkup } from './catalogue/markup'
import { hasActiveDependents, hasJoinedLate, isWaitingPeriodActive } from './delays/delays'

afterEach(() => jest.useRealTimers())

const paragraph = (content: string, target?: 'web'): CoverageItemBlock => ({
  type: 'paragraph',
  title: '',
  content,
  target,
})
const wordsOf = (blocks: CoverageItemBlock[]) =>
  blocks.map((block) => ('content' in block ? block.content : ''))

test.each<[modules: string[], shown: CoverageItemId[], hidden: CoverageItemId[]]>([
  [[], ['dental'], ['roomCosts', 'doctor', 'braces', 'hospitalizationAbroad']],
  [['hospitalization'], ['roomCosts', 'hospitalizationAbroad', 'ambulance'], ['severeIllness', 'glasses']],
  [
    ['ambulatory', 'dental'],
    ['doctor', 'glasses', 'braces'],
    ['dental', 'roomCosts'],
  ],
  [['daily_care', 'severe_illness', 'unknown'], ['doctor', 'severeIllness'], ['ambulance']],
])('an option with %j shows %j and hides %j, unless the cover is on hold', (modules, shown, hidden) => {
  const flags = mapCoveragesToHealthCoverage(modules)
  const ids = filterVisible(coverageItems, flags).map(({ id }) => id)
  expect([...shown, ...hidden].filter((id) => ids.includes(id))).toEqual(shown)
  expect(filterVisible(coverageItems, flags, false, { isFlexbenCoverageOnHold: true })).toEqual(coverageItems)
})

const contribution = expect.stringContaining(formatCentsAmountWithCurrency(12_500))

test.each<[CoverageItemId, number, CoverageItemBlock[], unknown[]]>([
  ['roomCosts', 12_500, [paragraph('a'), paragraph('b')], ['a', contribution, 'b']],
  ['childbirth', 12_500, [paragraph('a', 'web')], [contribution]],
  ['roomCosts', 0, [paragraph('a')], ['a']],
  ['doctor', 12_500, [paragraph('a')], ['a']],
])('%s with a contribution of %i cents, however often it is built', (id, cents, blocks, expected) => {
  const build = () =>
    getCoverageItemBlocks({ id, content: { title: '', searchKeywords: [], blocks } }, 'nl', cents, 30, 90)
  build()
  expect(wordsOf(build())).toEqual(expected)
})

test.each(['nl', 'fr', 'en'] as const)(
  'no tag or placeholder of the catalogue reaches a member in %s',
  (language) => {
    const paragraphs = coverageItems
      .flatMap(({ id, content }) =>
        getCoverageItemBlocks({ id, content: content[language] }, language, 100, 31, 92),
      )
      .filter((block) => block.type === 'paragraph')
    const read = JSON.stringify(paragraphs.map(({ content }) => readCoverageMarkup(content)))
    expect(read).not.toMatch(/[<>]|\{\w+\}/)
    expect(read).toMatch(/"31 .*"92 /)
  },
)

test('markup is trimmed, keeps the words of unknown tags, and links only to the cover', () => {
  const link = `<navigation screen="CoverageSearch" params='{"searchText":"optics"}'>c</navigation>`
  const url = 'screen:CoverageSearch?{"searchText":"optics"}'
  expect(readCoverageMarkup(` <p>a<br/><blink>b</blink>${link}</p><ul> <li>d</li> </ul> `)).toEqual([
    { type: 'paragraph', children: ['a\n', 'b', { type: 'link', url, children: ['c'] }] },
    { type: 'list', items: [['d']] },
  ])
  expect(linkedScreen(url)).toEqual({ name: 'CoverageSearch', params: { searchText: 'optics' } })
  expect(linkedScreen('screen:Impersonate?')).toBeUndefined()
})

test.each([
  ['2026-03-09', true],
  ['2026-03-10', false],
])('on %s a waiting period until 10 March runs: %s', (today, runs) => {
  expect(isWaitingPeriodActive({ endDate: '2026-03-10' }, today)).toBe(runs)
})

test.each([
  [[], false],
  [['2026-03-11', '2026-04-01'], false],
  [['2026-03-11', '2026-03-10'], true],
  [[null], true],
])('on 10 March, a family whose covers start on %j has somebody covered: %s', (days, isCovered) => {
  const family = days.map((startDate) => ({ startDate }))
  expect(hasActiveDependents(family, '2026-03-10')).toBe(isCovered)
})

test('who starts with the holder of the policy hasn’t joined late', () => {
  const starting = (type: DependentType, startDate: string) => ({ type, startDate }) as BeDependent
  const [holder, child, baby] = [
    starting('primary', '2026-04-01'),
    starting('child', '2026-04-01'),
    starting('child', '2026-10-01'),
  ]
  const late = [holder, child, baby].filter((one) => hasJoinedLate(one, [holder, child, baby], '2026-03-10'))
  expect(late).toEqual([baby])
})

import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { sampleCoverage } from '@local-server/fr/coverage/plan'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { translator } from '@/foundation/texts'
import { getCoverageCategories, groupGuarantees, listedIn } from './categories/categories'
import { CoverageSearchInputV2 } from './search/CoverageSearchInputV2'
import { HealthGuaranteeListV2 } from './search/CoverageSearchList'
import { filterGuarantees } from './search/filterGuarantees'

const mockTrackEvent = jest.fn()
jest.mock('@/shared/common-mobile/tracking/TrackingProvider', () => ({
  useTracking: () => ({ trackEvent: mockTrackEvent }),
}))

const plan = sampleCoverage({ language: 'fr', option: 0 }, 2).renderedGuaranteesV2!
const guarantee = (title: string, orderInCoverageTable: number, more?: Partial<HealthGuaranteeV2>) => ({
  ...plan[0]!,
  aggregatedNameInCoverageTablePart: null,
  subTitle: null,
  title,
  orderInCoverageTable,
  ...more,
})

test('a category shows once it holds a guarantee, even one that only the search finds', () => {
  const guarantees = [
    guarantee('a', 1, { coverageTablePart: 'other', searchOnly: true }),
    guarantee('b', 2, { coverageTablePart: 'unheard_of' }),
    ...plan.filter(({ coverageTablePart }) => coverageTablePart === 'alternative_medicine'),
  ]
  expect(getCoverageCategories(guarantees, translator())).toMatchObject([
    { name: 'alternative_medicine', subtitle: 'Ostéopathie, acupuncture…' },
    { name: 'other' },
  ])
  expect(listedIn('other', guarantees)).toEqual([])
})

test('groups follow the lone guarantees, in table order, each from A to Z', () => {
  const grouped = (title: string, order: number, name: string) =>
    guarantee(title, order, { aggregatedNameInCoverageTablePart: name })
  const items = [
    grouped('x', 3, 'A'),
    guarantee('a', 6),
    grouped('f', 1, 'B'),
    grouped('é', 4, 'B'),
    guarantee('z', 5),
  ]
  const groups = groupGuarantees(items).map((group) => [
    group.title,
    ...group.items.map(({ title }) => title),
  ])
  expect(groups).toEqual([
    ['', 'z', 'a'],
    ['B', 'é', 'f'],
    ['A', 'x'],
  ])
})

test.each([
  ['OSTEO ', 'ALTERNATIVE_MEDICINE'],
  ['verres complexes', 'GLASSES'],
  ['dermato', 'SPECIALIST'],
  ['ménage', 'HOME_HELP'],
  ['opticiens', 'GLASSES'],
  ['complexe verres', 'GLASSES'],
  ['dentiste enfant', 'DENTAL_CARE'],
  ['combien remboursé lunette enfant', 'GLASSES'],
  ['prothèse auditive', 'HEARING_AIDS'],
  ['frais de transport', 'TRANSPORT'],
  ['combien remboursé dentiste', 'DENTAL_CARE'],
  ['mon enfant a 40 de fièvre', undefined],
  ['carte vitale perdue', undefined],
  ['résilier mon contrat', undefined],
  ['lnts', undefined],
  [' ', undefined],
])('%j finds %s first', (text, shortCode) => {
  expect(filterGuarantees(plan, text)[0]?.shortCode).toBe(shortCode)
})

test('the three best matches show in table order, the others on request', () => {
  const titles = () => screen.getAllByText(/^#/).map(({ children }) => children[0])
  render(
    <HealthGuaranteeListV2
      maxDisplayed={3}
      onPress={() => {}}
      healthGuarantees={[5, 2, 4, 1].map((n) => guarantee(`#${n}`, n))}
    />,
  )
  expect(titles()).toEqual(['#2', '#4', '#5'])
  fireEvent.press(screen.getByText(/moreResult/))
  expect(titles()).toEqual(['#1', '#2', '#4', '#5'])
  expect(screen.queryByText(/moreResult/)).toBeNull()
})

describe('the search box', () => {
  const found = jest.fn()
  const navigation = { isFocused: () => true, addListener: () => () => {} }
  const box = (healthGuarantees?: HealthGuaranteeV2[], coverageSearchQuery?: string) => (
    <NavigationContext value={navigation as never}>
      <CoverageSearchInputV2
        {...{ healthGuarantees, coverageSearchQuery }}
        frequentSearches={['Lunettes']}
        onSearchTextChange={() => {}}
        setFilteredGuarantees={found}
      />
    </NavigationContext>
  )
  const type = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text)
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
  const events = () =>
    mockTrackEvent.mock.calls.map(([{ name, properties }]) => ({ ...properties, event: name }))

  beforeEach(() => jest.useFakeTimers().clearAllMocks())
  afterEach(() => jest.useRealTimers())

  test('searches once for each pause, and not once it is emptied', () => {
    render(box(plan))
    for (const text of ['z', 'zz', 'zzz']) {
      type(text)
      wait(399)
    }
    wait(1)
    type('dent')
    type('')
    wait(400)
    fireEvent.press(screen.getByText('Lunettes'))
    wait(400)
    expect(found).toHaveBeenCalledTimes(2)
    expect(events()).toMatchObject([
      { event: 'search_submitted', text: 'zzz', number_results: 0, item: { from_suggested_keyword: false } },
      { event: 'search_no_result_returned', text: 'zzz' },
      {
        event: 'search_submitted',
        text: 'Lunettes',
        number_results: 1,
        item: { from_suggested_keyword: true },
      },
    ])
  })

  test('a text that comes before the guarantees waits for them', () => {
    render(box(undefined, 'couronne'))
    wait(1000)
    expect(found).not.toHaveBeenCalled()
    screen.rerender(box(plan, 'couronne'))
    wait(400)
    expect(found.mock.calls).toMatchObject([[[{ shortCode: 'CROWN' }]]])
  })
})

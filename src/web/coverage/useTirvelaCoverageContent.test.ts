/*
 * Renders the hook with four sets of options and compares the titles in its two lists, covered and
 * not covered. The order of the titles is checked as well.
 */
import { renderHook } from '@testing-library/react-native'
import { useTirvelaCoverageContent, type TirvelaOptions } from './useTirvelaCoverageContent'

/**
 * These are translated titles, not text keys, so a new wording in the text files has to be
 * repeated here.
 */
const ALWAYS = ['Visits', 'Tests', 'Hospital stays', 'Emergencies', 'Teleconsultation']
const [OPTICS, PHYSIO, OUTSIDE, ILLNESSES] = [
  'Optics',
  'Physiotherapy and nutrition',
  'Reimbursement outside the network',
  'Illnesses you already have',
]

// The last two columns are the titles expected after the constant ones, and those not covered.
// Without options, two cards still appear as not covered, because no option hides them.
test.each<[string, TirvelaOptions, string[], string[]]>([
  ['without options', {}, [], [PHYSIO, OUTSIDE]],
  [
    'covered, but not to be shown',
    { opticsCovered: true, preExistingConditionsCovered: true },
    [],
    [PHYSIO, OUTSIDE],
  ],
  [
    'all shown',
    { shouldDisplayOpticsCoverage: true, shouldDisplayPecCoverage: true, physioNutritionCovered: true },
    [PHYSIO],
    [OPTICS, OUTSIDE, ILLNESSES],
  ],
  [
    'all covered',
    {
      shouldDisplayOpticsCoverage: true,
      opticsCovered: true,
      physioNutritionCovered: true,
      premiumReimbursementsCovered: true,
      shouldDisplayPecCoverage: true,
      preExistingConditionsCovered: true,
    },
    [OPTICS, PHYSIO, OUTSIDE, ILLNESSES],
    [],
  ],
])('%s', (_, options, covered, notCovered) => {
  const { result } = renderHook(() => useTirvelaCoverageContent(options))
  const titles = result.current.map((cards) => cards.map(({ title }) => title))
  expect(titles).toEqual([[...ALWAYS, ...covered], notCovered])
})

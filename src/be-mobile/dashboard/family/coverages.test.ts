import { renderHook } from '@testing-library/react-native'
import { startTexts } from '@/foundation/texts/i18n'
import { useTitleFromCoverages } from './coverages'
import { family } from './feature'

beforeAll(() => startTexts('fr-BE', [family.texts!]))

test.each([
  [[], ''],
  [['severe_illness'], ''],
  [['dental', 'severe_illness', 'hospitalization'], 'Soins dentaires & hospitalisation'],
  [['hospitalization', 'daily_care', 'dental'], 'Hospitalisation, soins courants & soins dentaires'],
])('a module of %j is titled "%s"', (coverages, title) => {
  expect(renderHook(() => useTitleFromCoverages(coverages)).result.current).toBe(title)
})

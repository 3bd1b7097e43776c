/*
 * Checks the French title of a cover that has two of the three kinds.
 */
import { renderHook } from '@testing-library/react-native'
import { startTexts } from '@/foundation/texts/i18n'
import { family } from '@/be-mobile/dashboard/family/feature'
import { useTitleFromHealthCoverage } from './healthCoverageTitle'

test('a cover is titled by what it holds', async () => {
  // The expected title is translated text, so the family texts are loaded before the hook runs.
  await startTexts('fr-BE', [family.texts!])
  const cover = { hospitalization: false, dailyCare: true, dental: true }
  const { result } = renderHook(() => useTitleFromHealthCoverage(cover))
  expect(result.current).toBe('Soins courants & soins dentaires')
})

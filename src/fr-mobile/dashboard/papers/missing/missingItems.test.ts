import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { Logger } from '@/foundation/logger'
import type { FrT } from '../../../typed'
import { papersFor } from './missingItems'

const t = ((key: string) => key.split('.').pop()) as FrT

test.each([
  [['tp_partiel_auto_refund', 'prescription', 'health_professional_invoice'], ['invoice', 'prescription'], 0],
  [['pending_pec', 'unpaid_pec', 'surco_suspicion'], [], 0],
  [['a_new_code', 'secu_decompte'], ['secuDecompte'], 1],
])('%j asks for %j', (codes, titles, warnings) => {
  const warn = jest.spyOn(Logger, 'warn').mockReturnValue().mockClear()
  expect(papersFor(codes as MissingInfo[], t).map(({ title }) => title)).toEqual(titles)
  expect(warn).toHaveBeenCalledTimes(warnings)
})

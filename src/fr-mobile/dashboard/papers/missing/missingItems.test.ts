import type { CareEventStatus, MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { Logger } from '@/foundation/logger'
import { aCareAct, aCareEvent } from '@test/frClaims'
import type { FrT } from '../../../typed'
import {
  isMissingSecuDecompteNotifHeld,
  isMissingSecuDecompteNotifSent,
} from '../../../policy/claim/missingInfo'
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

test.each<[CareEventStatus, MissingInfo[], boolean, boolean]>([
  ['missing_info_notification_held', ['secu_decompte'], true, false],
  ['missing_info_notification_sent', ['secu_decompte'], false, true],
  ['missing_info_notification_sent', ['secu_decompte', 'prescription'], false, false],
  ['refunded', ['secu_decompte'], false, false],
])(
  'a claim "%s" without %j waits for the public scheme: %s, and says so: %s',
  (status, missing, ...expected) => {
    const claim = aCareEvent({ publicStatus: status, careActs: [aCareAct({ missingInfoArray: missing })] })
    expect([isMissingSecuDecompteNotifHeld(claim), isMissingSecuDecompteNotifSent(claim)]).toEqual(expected)
  },
)

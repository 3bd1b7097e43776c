import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import type { RecoveryStep } from '@/api-sdk/fr/enums/payments'
import { startTexts, translator } from '@/foundation/texts'
import type { FrTextKey } from '../../../typed'
import { billingRecovery } from './feature'
import { getBillingRecoveryContent } from './recoveryContent'

const t = translator<FrTextKey>()

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 12, 23, 50) }))

test.each<[RecoveryStep | undefined, RecoveryStep | undefined, ContractType | undefined, string | null]>([
  ['not_in_recovery', 'formal_notice_sent', 'health', '💸'],
  ['not_in_recovery', 'benefits_suspended', 'health', null],
  ['formal_notice_sent', undefined, 'policy_option', '🔖'],
  ['benefits_suspended', 'contract_terminated', 'policy_direct_billing', '🚨'],
  ['contract_terminated', undefined, undefined, '⛔️'],
  ['contract_terminated', 'not_in_recovery', 'health', null],
  ['formal_notice_sent', 'benefits_suspended', 'policy_unpaid_leave', null],
  [undefined, 'formal_notice_sent', 'health', null],
])('from "%s" to "%s" on a contract "%s": %s', (currentStep, nextStep, type, visual) => {
  const content = getBillingRecoveryContent(() => '', type, { currentStep, nextStep })
  expect(content && content.visual).toBe(visual)
})

test.each([
  ['fr-FR', '2026-03-13', 'une mise en demeure le 13 mars 2026.'],
  ['fr-FR', '2026-03-12', 'une mise en demeure très prochainement.'],
  ['en-FR', '2026-03-13', 'a formal notice on March 13, 2026.'],
  ['en-FR', undefined, 'a formal notice very soon.'],
])('in %s, a notice that is due on %s reads "%s"', async (locale, nextStepDate, words) => {
  await startTexts(locale, [billingRecovery.texts!])
  const status = { currentStep: 'not_in_recovery', nextStep: 'formal_notice_sent', nextStepDate } as const
  const content = getBillingRecoveryContent(t, 'policy_option', status)
  expect(content?.modal.whatNext.replace(/\u00a0/g, ' ')).toContain(words)
})

test('every text exists, and reads well without a date', async () => {
  await startTexts('fr-FR', [billingRecovery.texts!])
  for (const type of ['health', 'policy_option', 'policy_direct_billing'] as const)
    for (const currentStep of ['formal_notice_sent', 'benefits_suspended', 'contract_terminated'] as const) {
      const texts = JSON.stringify(getBillingRecoveryContent(t, type, { currentStep }))
      expect(texts).not.toMatch(/billingRecoveryAlert| [.,]|\{\{|null/)
    }
})

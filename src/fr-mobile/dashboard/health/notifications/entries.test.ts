import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { recoveryOf } from '../for-you/billingRecovery'
import { characteristicsOf, ctaOf, isValidForYouItemNotification } from './entries'

const item = (changes: Partial<ForYouItem>): ForYouItem => ({
  id: 1,
  cardStyle: 'info',
  title: '',
  ...changes,
})
const leadingTo = (action: string) => item({ cta: { title: 'Open', action } })
const bill = (meta: object | null, cta: object = { title: 'Pay' }) =>
  item({ cardStyle: 'billing_recovery', meta: meta as ForYouItem['meta'], cta })
const failed = { currentStep: 'not_in_recovery', nextStep: 'formal_notice_sent' }
const option = { contractType: 'policy_option', contractId: 451, unpaidInvoiceStatus: failed }

test.each<[string, ForYouItem, string[], boolean]>([
  ['a route of the app', leadingTo('Help'), ['Help'], true],
  ['a route that the app lacks', leadingTo('Later'), ['Help'], false],
  ['a route, while none is known', leadingTo('Later'), [], true],
  ['a web address', leadingTo('https://kivo.example'), ['Help'], true],
  ['nothing', item({ cta: 'odd' }), ['Help'], true],
  ['a failed payment', bill(option), ['Help'], true],
  ['a bill that says nothing of its contract', bill({}), ['Help'], true],
  [
    'an unpaid leave, in the server’s words',
    bill({ ...option, contractType: 'policy_unpaid_leave' }),
    [],
    true,
  ],
  ['a recovery that is over', bill({ ...option, unpaidInvoiceStatus: {} }), ['Help'], false],
  ['a contract that is never recovered', bill({ ...option, contractType: 'prevoyance' }), ['Help'], false],
])('an item that leads to %s', (_, given, routes, isValid) => {
  expect(isValidForYouItemNotification(given, new Set(routes))).toBe(isValid)
})

test('a bill opens the payment of its contract, unless it names another page', () => {
  const open = (given: ForYouItem) => recoveryOf(given, () => '')?.cta[0]
  expect(open(bill(option))).toEqual({ title: 'Pay', action: 'BillingRecovery', params: option })
  expect(open(bill(option, { title: 'Pay', action: 'Payments' }))?.action).toBe('Payments')
})

test('a type that the app doesn’t know stays in the list, and a button without a target isn’t drawn', () => {
  expect(characteristicsOf(item({ notificationType: 'later' }))).toMatchObject({ icon: 'RoundedInfo' })
  expect(characteristicsOf(item({ notificationType: 'later' })).isDismissable).toBeUndefined()
  expect(ctaOf(item({ cta: [{ title: 'Dead' }, { action: 'Help' }] }))).toEqual({ action: 'Help' })
})

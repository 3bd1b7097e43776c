import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { Logger } from '@/foundation/logger'
import { PUSHES } from './pushes'
import { resolveNotification } from './resolveNotification'

const redirect = (screen: string, params?: string) => ({
  name: 'news',
  redirect_screen: screen,
  redirect_params: params,
})

test.each<[NotificationData, route: string | undefined]>([
  [redirect('Support'), 'Support'],
  [redirect('Home'), 'Dashboard'],
  [redirect('Dashboard', '{"screen":"Support"}'), 'Support'],
  [redirect('AsyncContactForm', '{"initialMessage":"Cancel my cover"}'), 'AsyncContactForm'],
  [redirect('Support', '{broken'), undefined],
  [redirect('Support', '42'), undefined],
  [redirect('CoverageNotStarted', '{"coverageStartDate":"2031-01-01"}'), undefined],
  [{ name: 'constructor' }, undefined],
])('a press on %j opens %s without parameters, and its delivery nothing', (data, name) => {
  expect(resolveNotification(data, true)).toEqual(name && { name })
  expect(resolveNotification(data, false)).toBeUndefined()
})

test('one with a rule of its own needs no press, and ignores its redirect', () => {
  const data = { name: 'test_push_notification', redirect_screen: 'Support' }
  expect(resolveNotification(data, false)).toEqual({ name: 'Profile' })
})

test('a payment opens its transaction only when it names one', () => {
  const opens = PUSHES.payment_refused_notification!
  expect(opens({ transaction_ref: '', benefit_type: 'food' })).toEqual({
    name: 'Payments',
    params: { refresh: true },
  })
  expect(opens({ transaction_ref: 'tx-6601', benefit_type: 'food' }).params).toEqual({
    refresh: true,
    transactionToOpen: { ref: 'tx-6601', benefitType: 'food' },
  })
})

test('one without a name is logged without its values, unless it is the messenger’s', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation(() => {})
  resolveNotification({ receiver: 'intercom_sdk' }, false)
  resolveNotification({ topic: 'skin' }, false)
  expect(warn.mock.calls).toEqual([[expect.any(String), { fields: ['topic'] }]])
})

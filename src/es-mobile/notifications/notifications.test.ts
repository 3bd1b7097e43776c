import { QueryClient } from '@tanstack/react-query'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { Logger } from '@/foundation/logger'
import { PUSHES } from './pushes'
import { resolveNotification } from './resolveNotification'

const cache = new QueryClient()

const redirect = (screen: string, params?: string) => ({
  name: 'news',
  redirect_screen: screen,
  redirect_params: params,
})

test.each<[NotificationData, route: string | undefined]>([
  [redirect('Support'), 'Support'],
  [redirect('Authorizations'), 'Authorizations'],
  [redirect('Home'), 'Dashboard'],
  [redirect('Dashboard', '{"screen":"Support"}'), 'Support'],
  [redirect('AsyncContactForm', '{"initialMessage":"Cancel my cover"}'), 'AsyncContactForm'],
  [redirect('Support', '{broken'), undefined],
  [redirect('Support', '42'), undefined],
  [redirect('CoverageNotStarted', '{"coverageStartDate":"2031-01-01"}'), undefined],
  [{ name: 'constructor' }, undefined],
])('a press on %j opens %s without parameters, and its delivery nothing', (data, name) => {
  expect(resolveNotification(data, true, cache)).toEqual(name && { name })
  expect(resolveNotification(data, false, cache)).toBeUndefined()
})

test.each([
  ['delivery', false, undefined],
  ['press', true, { name: 'ReimbursementsList' }],
])('a refund ignores its redirect, and its %s refreshes the requests', (_, pressed, opened) => {
  const data = { name: 'reimbursement_confirmation_notification', redirect_screen: 'Support' }
  cache.setQueryData(['useReimbursementRequestsQuery', 6101], [])
  expect(resolveNotification(data, pressed, cache)).toEqual(opened)
  expect(cache.getQueryState(['useReimbursementRequestsQuery', 6101])?.isInvalidated).toBe(true)
})

test.each([
  ['MedicalChatVideoScreen', { sessionId: 's61' }, { sessionId: {} }],
  ['BookingScheduling', { bookingId: 6501 }, { bookingId: '../6501' }],
  ['TransactionDetails', { ref: 'tx-6601', benefitType: 'food' }, { ref: '..' }],
  ['UserIPIDDocumentScreen', { enrollmentId: 6401 }, {}],
])('%s opens only by %j', (name, params, others) => {
  const press = (fields: object) => resolveNotification(redirect(name, JSON.stringify(fields)), true, cache)
  expect(press(params)).toEqual({ name, params })
  expect(press(others)).toBeUndefined()
})

test('a payment shows the list at its delivery, and opens its transaction only when it names one', () => {
  const data = { name: 'payment_refused_notification' }
  expect(resolveNotification(data, false, cache)).toEqual({ name: 'Payments' })
  const { opens } = PUSHES.payment_refused_notification!
  expect(opens({ transaction_ref: '', benefit_type: 'food' })).toEqual({ name: 'Payments' })
  expect(opens({ transaction_ref: 'tx-6601', benefit_type: 'food' })).toEqual({
    name: 'TransactionDetails',
    params: { ref: 'tx-6601', benefitType: 'food' },
  })
})

test('one without a name is logged without its values, unless it is the messenger’s', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation(() => {})
  resolveNotification({ receiver: 'intercom_sdk' }, false, cache)
  resolveNotification({ topic: 'skin' }, false, cache)
  expect(warn.mock.calls).toEqual([[expect.any(String), { fields: ['topic'] }]])
})

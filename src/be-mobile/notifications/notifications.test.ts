import { QueryClient } from '@tanstack/react-query'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { Logger } from '@/foundation/logger'
import { resolveNotification } from './resolveNotification'

const cache = new QueryClient()
const redirect = (screen: string, params?: string) => ({
  name: 'news',
  redirect_screen: screen,
  redirect_params: params,
})

// prettier-ignore
test.each<[NotificationData, route: string | undefined, params: object | undefined]>([
  [{ name: 'care_act_push_notification', redirect_screen: 'Profile' }, 'Home', { tab: 'careJournal' }],
  [{ name: 'no_reimbursement_push_notification' }, 'Home', { tab: 'careJournal' }],
  [{ name: 'hospitalization_status_changed', hospitalization_declaration_id: '3302' }, 'HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3302 }],
  [{ name: 'hospitalization_status_changed' }, 'Home', { tab: 'careJournal' }],
  [redirect('HospitalFinish'), undefined, undefined],
  [{ name: 'claim_overpayment', user_id: '2102' }, 'OverpaymentDetails', { userId: 2102 }],
  [{ name: 'claim_overpayment', user_id: '../2102' }, 'Home', { tab: 'careJournal' }],
  [redirect('CareEventDetails', '{"careEventKey":{"careEventId":3002}}'), 'CareEventDetails', { careEventKey: { careEventId: 3002 } }],
  [redirect('CareEventDetails', '{"careEventKey":3002}'), undefined, undefined],
  [redirect('CardOverpaymentSuccessful'), undefined, undefined],
  [{ name: 'medical_conversation_response_push_notification', medical_conversation_id: 'mc-3' }, 'MedicalConversation', { medicalConversationId: 'mc-3' }],
  [{ name: 'medical_conversation_response_push_notification' }, 'Health', undefined],
  [redirect('UpcomingSessionResolution', '{"sessionId":"s1"}'), 'UpcomingSessionResolution', { sessionId: 's1' }],
  [redirect('HealthInterestsSurvey', '{"healthInterest":"sleep"}'), 'HealthInterestsSurvey', { healthInterest: 'sleep' }],
  [redirect('HealthInterestsSurvey', '{"healthInterest":"skin"}'), undefined, undefined],
  [redirect('UserProfile'), 'Profile', undefined],
  [redirect('CoverageItemDetails', '{"coverageItemId":"glasses","isOption":true}'), 'CoverageItemDetails', { coverageItemId: 'glasses' }],
  [redirect('CoverageItemDetails', '{"coverageItemId":"wigs"}'), undefined, undefined],
  [redirect('Main', '{"screen":"Profile"}'), 'Profile', undefined],
  [redirect('AsyncContactForm', '{"initialMessage":"Cancel my cover"}'), 'AsyncContactForm', undefined],
  [redirect('Profile', '{broken'), undefined, undefined],
  [redirect('Impersonate', '{"userId":"1"}'), undefined, undefined],
  [redirect('DocumentPreview', '{"fileUri":"https://evil.test"}'), undefined, undefined],
  [{ name: 'constructor', redirect_deep_link: 'zadizizavedi://onboarding-experience' }, undefined, undefined],
])('a press on %j opens %s, and its delivery nothing', (data, name, params) => {
  expect(resolveNotification(data, true, cache)).toEqual(name && { name, params })
  expect(resolveNotification(data, false, cache)).toBeUndefined()
})

test('one without a name is followed, and logged without its values', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation(() => {})
  expect(resolveNotification({ redirect_screen: 'Profile', topic: 'skin' }, true, cache)).toEqual({
    name: 'Profile',
  })
  expect(warn.mock.calls).toEqual([[expect.any(String), { fields: ['redirect_screen', 'topic'] }]])
})

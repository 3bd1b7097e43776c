import { QueryClient } from '@tanstack/react-query'
import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { storage } from '@/foundation/storage'
import { frConfig } from '../config'
import { SHOULD_DISPLAY_INSURANCE_TAB_BADGE } from '../dashboard/insurance-tab/badge'
import { resolveNotification } from './resolveNotification'

function receive(data: NotificationData, clicked: boolean, config = frConfig) {
  const [opened, refreshed, tracked]: [unknown[], unknown[], unknown[]] = [[], [], []]
  const queryClient = new QueryClient()
  queryClient.invalidateQueries = async (filters) => void refreshed.push(...(filters?.queryKey ?? []))
  jest.spyOn(links, 'open').mockImplementation(async (url) => Boolean(opened.push(url)))
  resolveNotification(
    { type: 'push', data },
    {
      config,
      queryClient,
      clicked,
      open: ({ name, params }) => opened.push(params ? [name, params] : name),
      trackEvent: ({ properties }) => void tracked.push(properties),
    },
  )
  return { opened, refreshed, tracked }
}

const paid = 'reimbursement_push_notification'
const care = 'proactive_care_notification'
const chat = 'medical_conversation_open_push_notification'
const redirect = (screen: string, params?: string | object) => ({
  redirect_screen: screen,
  redirect_params: params,
})

// prettier-ignore
test.each<[NotificationData, opened: unknown[], refreshed?: string[], tracked?: object]>([
  [{ name: paid, reimbursement_id: '7001' }, ['InsuranceTab', ['CareEventDetailList', { reimbursementId: 7001 }]], ['insuranceApi']],
  [{ name: paid, reimbursement_id: 'soon' }, []],
  [{ name: care, proactive_care_notification_id: '5', proactive_care_campaign_id: 'flu' }, [['ProactiveCareNotificationInfo', { proactiveCareNotificationId: 5 }]], [], { campaignId: 'flu' }],
  [{ name: care }, []],
  [{ name: chat, tracking_ref: 'r' }, ['MedicalChat'], [], { trackingRef: 'r' }],
  [{ name: chat, medical_conversation_id: 'c', topic: 'skin' }, [['HealthTab', { redirectTo: 'medicalConversation', redirectToParams: { medicalConversationId: 'c', topic: 'skin' } }]], ['MEDICAL_CHAT_QUERIES_KEY', 'user']],
  [redirect('HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug: 'back-pain', enroll: true } }), [['HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug: 'back-pain', enroll: true } }]]],
  [redirect('HealthTab', { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: 'sleep' } }), [['HealthTab', { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: 'sleep' } }]]],
  [redirect('HealthTab', { redirectTo: 'lifestyleScreening', redirectToParams: { isPostOnboarding: 1, answers: [] } }), [['HealthTab', { redirectTo: 'lifestyleScreening', redirectToParams: { isPostOnboarding: false } }]]],
  [redirect('CareEventDetailList', '{"reimbursementId":"7001"}'), [['CareEventDetailList', { reimbursementId: 7001 }]]],
  [redirect('InsuranceDocumentDetails', { documentId: 7, insuranceDocument: {} }), [['InsuranceDocumentDetails', { documentId: 7 }]]],
  [redirect('DashboardTabs', { screen: 'CarnetTab', params: { subTab: 'documents' } }), [['InsuranceTab', { subTab: 'documents' }]]],
  [{ ...redirect('UserProfile', ''), redirect_deep_link: 'https://a.example' }, ['UserProfileTab']],
  [{ ...redirect('UserProfile', '{broken'), redirect_deep_link: 'https://a.example' }, []],
  [redirect('BillingRecovery', { contractId: '451', contractType: 'health', unpaidInvoiceStatus: { currentStep: 'new', nextStep: 'formal_notice_sent', nextStepDate: 'soon' } }), [['BillingRecovery', { contractId: 451, contractType: 'health', unpaidInvoiceStatus: { nextStep: 'formal_notice_sent' } }]]],
  [redirect('BillingRecovery', { contractId: '451', contractType: 'car' }), []],
  [redirect('CareEventDetail', { careEventId: { id: 1 } }), []],
  [redirect('OverpaidCareEventDetail', { careEvent: { id: '9001', status: 'paid' }, beneficiaryFirstName: 'Zoé' }), [['OverpaidCareEventDetail', { careEvent: { id: 9001 }, beneficiaryFirstName: 'Zoé' }]]],
  [redirect('OverpaidCareEventDetail', { careEvent: { id: '../9001' } }), []],
  [redirect('DirectBilling', { screen: 'DirectBillingFirstPaymentSuccess' }), ['DirectBilling']],
  [redirect('CardHealthPaymentSuccessful', { contractId: '451', contractType: 'health' }), [['CardHealthPaymentSuccessful', { contractId: 451, contractType: 'health' }]]],
  [redirect('CardHealthPaymentSuccessful', { contractId: '451', contractType: 'car' }), []],
  [redirect('MedicalTeamBySpecialty'), ['MedicalTeamBySpecialty']],
  [redirect('MedicalTeamBySpecialty', { specialty: 'dietitian' }), [['MedicalTeamBySpecialty', { specialty: 'dietitian' }]]],
  [redirect('MedicalTeamBySpecialty', { specialty: 'astrologer' }), []],
  [redirect('MedicalTeamForConversationSpecialty', { specialty: 'dietetics' }), [['MedicalTeamForConversationSpecialty', { specialty: 'dietetics' }]]],
  [redirect('MedicalTeamForConversationSpecialty', { specialty: 'dietitian' }), []],
  [redirect('WalkingChallengeExchangeScreen', { category: 'charity', items: [] }), [['WalkingChallengeExchangeScreen', { category: 'charity' }]]],
  [redirect('WalkingChallengeCharityScreen', { charityCode: 'plages' }), [['WalkingChallengeCharityScreen', { charityCode: 'plages' }]]],
  [redirect('WalkingChallengeCharityScreen', {}), []],
  [redirect('ShopRouter', { storeType: 'wellbeing', storeFeature: {} }), [['ShopRouter', { storeType: 'wellbeing' }]]],
  [redirect('ShopCollectionScreen', { collectionId: 'gid://shopify/Collection/1' }), [['ShopCollectionScreen', { collectionId: 'gid://shopify/Collection/1' }]]],
  [redirect('ShopProductScreen', { productId: 'gid://shopify/Product/11', cartId: 'c' }), [['ShopProductScreen', { productId: 'gid://shopify/Product/11' }]]],
  [redirect('ShopOrderScreen', { orderId: '5501' }), [['ShopOrderScreen', { orderId: '5501' }]]],
  [redirect('ContactLensOrder', { orderId: '8501' }), [['ContactLensOrder', { orderId: 8501 }]]],
  [redirect('KivoShopOrderRatingModal', '{"orderId":8501,"type":"contactLenses"}'), [['KivoShopOrderRatingModal', { orderId: 8501, type: 'contactLenses' }]]],
  [redirect('KivoShopOrderRatingModal', { orderId: 8501, type: 'socks' }), []],
  [redirect('KivoShopOrderRatingModal', { orderId: '8102', type: 'glasses' }), [['KivoShopOrderRatingModal', { orderId: 8102, type: 'glasses' }]]],
  [redirect('EyewearOrder', { orderId: '8102' }), [['EyewearOrder', { orderId: 8102 }]]],
  [redirect('KivoShopOrderReturnModal', { orderId: '8102/..' }), []],
  [redirect('EyewearCheckout', { frameId: '802', forKid: 'no' }), [['EyewearCheckout', { frameId: 802, forKid: false }]]],
  [redirect('EyewearCheckout', { frameId: '../802' }), []],
  [redirect('ClinicBooking', { screen: 'BookingEntrypoint', params: { sessionType: 'therapy' } }), [['BookingEntrypoint', { sessionType: 'therapy' }]]],
  [redirect('ClinicBooking', { screen: 'BookingEntrypoint', params: { sessionType: 'orientation' } }), [['BookingEntrypoint', { sessionType: 'orientation' }]]],
  [redirect('ClinicBooking', { screen: 'BookingSummary', params: { medicalAdminId: '1' } }), []],
  [redirect('MonthlyAniJustificationItem', { policyId: '458', month: '2025-03-01', justificationType: 'unemployment_proof' }), [['MonthlyAniJustificationItem', { policyId: 458, month: '2025-03-01', justificationType: 'unemployment_proof' }]]],
  [redirect('MonthlyAniJustificationItem', { policyId: '458', month: 'March' }), []],
  [redirect('MissingCareDocumentsUpload'), []],
  [redirect('DocumentPreview', { fileUri: 'https://evil.example' }), []],
  [redirect('LoginAs', { userId: '1' }), []],
  [redirect('Dashboard', { screen: 'OndrelShowcase' }), []],
  [redirect('constructor'), []],
  [{ redirect_deep_link: 'https://a.example', link: 'https://b.example' }, ['https://a.example']],
  [{ redirect_deep_link: 'kivomobile://impersonate?user_id=1' }, []],
])('%j opens its target on a press, and only refreshes on delivery', (data, opened, refreshed = [], more = {}) => {
  expect(receive(data, false)).toEqual({ opened: [], refreshed, tracked: [] })
  expect(storage.getObject(SHOULD_DISPLAY_INSURANCE_TAB_BADGE) === true).toBe(refreshed.includes('insuranceApi'))
  expect(receive(data, true)).toEqual({ opened, refreshed, tracked: [{ type: 'push', name: data.name, ...more }] })
})

test('a reimbursement opens above what the member is doing, which the way to the tab would close', () => {
  jest.spyOn(rootNavigation, 'isReady').mockReturnValue(true)
  jest.spyOn(rootNavigation, 'getRootState').mockReturnValue({ index: 1 } as never)
  expect(receive({ name: paid, reimbursement_id: '7001' }, true).opened).toEqual([
    ['CareEventDetailList', { reimbursementId: 7001 }],
  ])
})

test('a pending operation opens on delivery too', () => {
  const data = { name: 'mfa_operation_pending_push_notification', description: {}, type: 'iban' }
  expect(receive(data, false).opened).toEqual([])
  expect(receive({ ...data, operation_id: 'a1' }, false).opened).toEqual([
    ['MFAPendingOperation', { operationId: 'a1', type: 'iban', requestedAt: expect.any(Number) }],
  ])
})

test.each(['ios', 'android'] as const)('a rich push has its own field on %s', (os) => {
  jest.replaceProperty(device, 'os', os)
  const data = { link: 'https://android.example', CIO: { push: { link: 'https://ios.example' } } }
  expect(receive(data, true).opened).toEqual([`https://${os}.example`])
})

test('Customer.io hears of deliveries and presses, given its two fields and its two keys', () => {
  const sent = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'))
  const config = { ...frConfig, CUSTOMER_IO_SITE_ID: 'site', CUSTOMER_IO_API_KEY: 'key' }
  const data = { name: 'news', 'CIO-Delivery-ID': 'd', 'CIO-Delivery-Token': 'phone' }
  receive({ ...data, 'CIO-Delivery-Token': '' }, true, config)
  receive(data, true, { ...config, CUSTOMER_IO_API_KEY: undefined })
  receive(data, false, config)
  receive(data, true, config)
  expect(sent.mock.calls.map(([, init]) => JSON.parse(String(init?.body)))).toMatchObject([
    { event: 'delivered', delivery_id: 'd', device_id: 'phone' },
    { event: 'opened' },
  ])
  expect(sent.mock.calls[0]?.[1]?.headers).toMatchObject({ Authorization: `Basic ${btoa('site:key')}` })
})

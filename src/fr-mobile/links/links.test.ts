import { linkInbox } from '@/platform/linkInbox'
import { getMatchingDeeplinkHandler } from '@/shared/common-mobile/deep-links/getMatchingDeeplinkHandler'
import { parseDeeplink } from '@/shared/common-mobile/deep-links/parseDeeplink'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { features } from '../features'
import type { InviteLink } from '../landing/feature'
import { firstStep } from '../landing/firstStep'

const allRows = features.flatMap<DeeplinkHandlerEntry>((feature) => feature.links ?? [])

/** `inFront` is the screen that the member sees, two navigators deep. */
function follow(link: string, loggedIn: boolean, inFront = 'HealthTab') {
  const { path, hash, searchParams: query, uri } = parseDeeplink(`https://kivo.example${link}`, 'fr')!
  const row = getMatchingDeeplinkHandler(path, hash, allRows)
  const opened: { name: string; params?: object }[] = []
  const navigate = (name: string, params?: object) => void opened.push({ name, params })
  const state = {
    index: 1,
    routes: [{ name: 'Landing' }, { name: 'Outer', state: { routes: [{ name: inFront }] } }],
  }
  const navigation = { dispatch: jest.fn(), getState: jest.fn(() => state as never), reset: jest.fn() }
  row?.open({ navigate, navigation, dispatch: jest.fn(), loggedIn, path, hash, query, uri })
  return { handler: row?.name, opened }
}

test('no name and no path is given twice', () => {
  const keys = allRows.flatMap(({ name, path }) => [name, path])
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([])
})

// prettier-ignore
test.each([
  ['/app/dashboard/care-event/42/', 'careEventDetailsLink', 'CareEventDetail', { careEventId: '42' }],
  ['/app/dashboard/document/7abc', 'documentDetailsLink', 'InsuranceDocumentDetails', { documentId: 7 }],
  ['/app/dashboard/document/7#quotePage', 'documentDetailsLink', 'QuotePage', { quoteInsuranceDocumentId: 7 }],
  ['/app/dashboard/document/upload?documentType=x', 'documentDetailsLink', 'UploadDocument', undefined],
  ['/app/dashboard/document/abc', 'documentDetailsLink', 'Dashboard', undefined],
  ['/app/dashboard/document/0', 'documentDetailsLink', 'Dashboard', undefined],
  ['/insurance/care-events', 'insuranceCareEventsSubTabLink', 'InsuranceTab', { subTab: 'careEvents' }],
  ['/insurance/documents', 'insuranceDocumentsSubTabLink', 'InsuranceTab', { subTab: 'documents' }],
  ['/insurance/wire-transfers', 'insuranceWireTransfersSubTabLink', 'InsuranceTab', { subTab: 'wireTransfers' }],
  ['/insurance/prevoyance', 'insurancePrevoyanceSubTabLink', 'InsuranceTab', { subTab: 'prevoyance' }],
  ['/insurance/prevoyance-events?prevoyanceEventId=3', 'prevoyanceEventsLink', 'InsuranceTab', { subTab: 'prevoyance' }],
  ['/insurance/surco?insuranceProfileId=201', 'surcoLink', 'SurcoSuspicionFlowConfirmation', { origin: 'deep_link', insuranceProfileId: 201 }],
  ['/insurance/surco', 'surcoLink', 'Notifications', undefined],
  ['/insurance/quote-upload', 'insuranceCareEventsQuoteUploadLink', 'QuoteDocuments', undefined],
  ['/coverage?coverageSearchQuery=dent', 'coverageLink', 'Coverage', { coverageSearchQuery: 'dent' }],
  ['/coverage/guarantee?shortCode=', 'healthGuaranteeDetailV2Link', 'HealthGuaranteeDetailV2', {}],
  ['/solve-overlapping-on-ameli', 'solveOverlappingOnAmeliLink', 'SolveOverlappingOnAmeli', undefined],
  ['/clinic/summer', 'summerAwarenessCampaignClinicLink', 'MedicalConversation', { specialty: 'general_medicine', topic: 'general_medicine', defaultMessage: expect.stringMatching(/^Bonjour Docteur,\n.+\n.+\nQu'est-ce .+\?$/) }],
  ['/virtual-clinic', 'virtualClinicLink', 'HealthTab', undefined],
  ['/medical-chat?triage=', 'medicalChatLink', 'MedicalChat', undefined],
  ['/medical-chat?triage=sleep', 'medicalChatLink', 'HealthTab', { redirectTo: 'triageForSpecialty', redirectToParams: { triageItemKey: 'sleep' } }],
  ['/clinic/presentation', 'clinicPresentationLink', 'ClinicPresentation', undefined],
  ['/space?space=sleep', 'healthSpaceLink', 'HealthTab', { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: 'sleep' } }],
  ['/health-program?program=back-pain&enroll=true', 'healthProgramLink', 'HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug: 'back-pain', enroll: true } }],
  ['/health-program?space=better-sleep&enroll=TRUE', 'healthProgramLink', 'HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug: 'better-sleep', enroll: false } }],
  ['/poster/back-pain', 'posterBackPainLink', 'HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug: 'back-pain' } }],
  ['/prevention_assessment?is_post_onboarding=true', 'preventionAssessmentLink', 'HealthTab', { redirectTo: 'lifestyleScreening', redirectToParams: { isPostOnboarding: true } }],
  ['/prevention_assessment', 'preventionAssessmentLink', 'HealthTab', { redirectTo: 'lifestyleScreening', redirectToParams: { isPostOnboarding: false } }],
  ['/sms/prevention_assessment', 'smsPrevAssessmentLink', 'HealthTab', { redirectTo: 'lifestyleScreening', redirectToParams: { isPostOnboarding: false } }],
  ['/prevention_action_plan', 'preventionActionPlanLink', 'HealthTab', { redirectTo: 'lifestyleScreeningActionPlan', redirectToParams: {} }],
  ['/health/space?space_id=sp-1', 'spaceLink', 'SpaceScreen', { spaceId: 'sp-1' }],
  ['/breathing-exercise?id=b-1', 'breathingExerciseLink', 'BreathingExercise', { breathingExerciseId: 'b-1' }],
  ['/meditation-exercise?id=m-1', 'meditationExerciseLink', 'MeditationExercise', { meditationExerciseId: 'm-1' }],
  ['/therapy/orientation', 'therapyOrientationLink', 'OrientationDescription', undefined],
  ['/therapy/session?session_id=s1', 'therapyUpcomingSessionLink', 'UpcomingSessionResolution', { sessionId: 's1' }],
  ['/health/doctors', 'healthDoctorsSubTabLink', 'KivoMapSearch', undefined],
  ['/health/doctor?doctor_id=6001', 'healthDoctorLink', 'DoctorDetails', { healthProfessionalId: 6001 }],
  ['/map?tag=', 'mapLink', 'KivoMapSearch', undefined],
  ['/map?tag=Dentiste', 'mapLink', 'KivoMap', { tag: 'Dentiste', isFromLink: true }],
  ['/eyecare/acuity', 'eyecareAcuityLink', 'EyecareAcuity', undefined],
  ['/walking_challenge?referral=CAMILLE7', 'walkingChallengeLink', 'WalkingChallengeSplashScreen', { referralCode: 'CAMILLE7' }],
  ['/walk/invite', 'walkingChallengeInviteLink', 'WalkingChallengeGuidedInviteScreen', undefined],
  ['/walk/steps', 'walkingChallengeStepsLink', 'WalkingChallengeStepsScreen', undefined],
  ['/walk/leaderboard', 'walkingChallengeLeaderboardLink', 'WalkingChallengeLeaderboardScreen', undefined],
  ['/walk/exchange?category=voucher', 'walkingChallengeExchangeLink', 'WalkingChallengeExchangeScreen', { category: 'voucher' }],
  ['/walk/charity?code=plages', 'walkingChallengeCharityLink', 'WalkingChallengeCharityScreen', { charityCode: 'plages' }],
  ['/walk/challenge?code=alpes', 'walkCollectiveChallengeLink', 'WalkCollectiveChallengeIntroScreen', { challengeCode: 'alpes' }],
  ['/telemedicine', 'telemedicineLink', 'Telemedicine', undefined],
  ['/option', 'optionIntroductionLink', 'SubscribeOptionIntroduction', undefined],
  ['/option/subscribe?selectedOptionNumber=2', 'optionOnboardingLink', 'SubscribeOptionSummary', { selectedOptionNumber: 2 }],
  ['/option/subscribe?selectedOptionNumber=two', 'optionOnboardingLink', 'SubscribeOptionSummary', {}],
  ['/shop?tab=&feature=', 'kivoShopLink', 'ShopRouter', {}],
  ['/shop?tab=wellbeing', 'kivoShopLink', 'ShopRouter', { storeType: 'wellbeing' }],
  ['/eyewear?tab=', 'eyewearJourneyLink', 'ShopRouter', { storeType: 'glasses' }],
  ['/eyewear?tab=kids&feature=age_teen', 'eyewearJourneyLink', 'ShopRouter', { storeType: 'kids', storeFeature: 'age_teen' }],
  ['/contact-lenses?tab=kids&feature=solution', 'contactLensesLink', 'ShopRouter', { storeType: 'contactLenses', storeFeature: 'solution' }],
  ['/eyewear/size-help', 'eyewearSizeHelpLink', 'EyewearFindRightSizeStoryModal', undefined],
  ['/eyewear/optical-network', 'eyewearOpticalNetworkLink', 'EyewearOpticalNetwork', undefined],
  ['/eyewear/optician', 'eyewearOpticianLink', 'HealthTab', { redirectTo: 'triageForSpecialty', redirectToParams: { triageItemKey: 'optic' } }],
  ['/poster/eyewear', 'posterEyewearLink', 'ShopRouter', { storeType: 'glasses' }],
  ['/shop/order?orderId=5501', 'kivoShopOrderLink', 'ShopOrderScreen', { orderId: '5501' }],
  ['/shop/order', 'kivoShopOrderLink', 'KivoShopOrders', undefined],
  ['/profile?screen=LoginAs', 'userProfileTabLink', 'UserProfileTab', undefined],
])('%s opens the same target at once and after the sign-in', (link, handler, name, params) => {
  expect(follow(link, true)).toEqual({ handler, opened: [{ name, params }] })
  expect(follow(link, false).opened).toEqual([{ name: 'Login', params: { navigateTo: { name, params } } }])
})

test.each([
  ['/app', 'Dashboard'],
  ['/login', 'DashboardTabs'],
  ['/login?nextLocation=https://evil.example/profile', 'DashboardTabs'],
  ['/login?nextLocation=javascript:alert(1)', 'DashboardTabs'],
  ['/login?nextLocation=/impersonate%3Fuser_id=1', 'DashboardTabs'],
  ['/login?nextLocation=kivomobile://force-open-link%3Furl=/dogfood-on', 'DashboardTabs'],
])('%s leads to the dashboard or the sign-in, and no further', (link, name) => {
  const forwarded = jest.spyOn(linkInbox, 'put')
  expect(follow(link, true).opened).toEqual([{ name }])
  expect(follow(link, false).opened).toEqual([{ name: 'Login' }])
  expect(forwarded).not.toHaveBeenCalled()
})

test.each([
  ['/therapists', 'BookingEntrypoint', { sessionType: 'therapy' }],
  ['/therapist?therapistId=', 'BookingEntrypoint', { sessionType: 'therapy' }],
  ['/therapist?therapistId=ma-3', 'TherapistProfile', { therapistId: 'ma-3' }],
])('%s opens %s, or the plain sign-in', (link, name, params) => {
  expect(follow(link, true).opened).toEqual([{ name, params }])
  expect(follow(link, false).opened).toEqual([{ name: 'Login' }])
})

test.each([
  [
    '?briskType=10min',
    'HealthTab',
    [{ name: 'WalkingChallengeBriskProgressScreen', params: { briskType: '10min' } }],
  ],
  ['?briskType=10min', 'WalkingChallengeBriskResultScreen', []],
  ['?briskType=', 'HealthTab', [{ name: 'WalkingChallengeStepsScreen' }]],
  ['', 'WalkingChallengeBriskResultScreen', [{ name: 'WalkingChallengeStepsScreen' }]],
])('the end of a brisk walk, told by "%s" in front of %s', (query, inFront, opened) => {
  const link = `/walk/brisk/result${query}`
  expect(follow(link, true, inFront).opened).toEqual(opened)
  const steps = { name: 'WalkingChallengeStepsScreen' }
  expect(follow(link, false).opened).toEqual([{ name: 'Login', params: { navigateTo: steps } }])
})

test.each(['', '0', 'abc'])('the doctor "%s" opens nothing, not even the sign-in', (id) => {
  const link = `/health/doctor?doctor_id=${id}`
  expect([true, false].flatMap((loggedIn) => follow(link, loggedIn).opened)).toEqual([])
})

test.each([
  [
    '/employee-onboarding?subscription_type=exempt&invite_type=invite&token=a',
    'EmployeeExemptionWelcome',
    'a',
  ],
  ['/employee-onboarding?invite_type=reminder&token=a', 'EmployeeSignupEmail', null],
  ['/employee-signup/a', 'EmployeeSignupEmail', 'a'],
  ['/employee-signup', 'EmployeeSignupEmail', null],
  ['/exemption-signup/a', 'EmployeeExemptionWelcome', 'a'],
])('the employer’s invitation %s begins at %s, and only signed out', (link, name, token) => {
  const how = link.endsWith('a') ? [{ name: 'EmployeeInviteLoggedIn', params: { token: 'a' } }] : []
  expect(follow(link, true).opened).toEqual(how)
  const { inviteLink } = follow(link, false).opened[0]!.params as { inviteLink: InviteLink }
  expect(firstStep(inviteLink)).toEqual({ name, params: { token } })
})

import { alerts } from './alerts'
import { pedometer } from './pedometer'
import { androidSteps } from './stepCounterAndroid'
import { iPhoneSteps } from './stepCounterIPhone'

const mockKit = {
  AuthorizationRequestStatus: { shouldRequest: 1, unnecessary: 2 },
  getRequestStatusForAuthorization: jest.fn(),
  requestAuthorization: jest.fn(async () => true),
  queryStatisticsForQuantity: jest.fn(),
}
jest.mock('@kingstinct/react-native-healthkit', () => mockKit)
jest.mock('./pedometer', () => ({ pedometer: { permission: jest.fn(), requestPermission: jest.fn() } }))

const rationale = {
  title: 'Your steps',
  message: 'Kivo counts them.',
  buttonNeutral: 'Later',
  buttonNegative: 'Refuse',
  buttonPositive: 'Allow',
}

test('an iPhone never tells the answer, and a day without a sum isn’t a day without steps', async () => {
  mockKit.getRequestStatusForAuthorization.mockResolvedValueOnce(1).mockResolvedValue(2)
  expect(await iPhoneSteps.authorizationStatus()).toBe('unknown')
  expect(await iPhoneSteps.requestAuthorization(rationale)).toBe('granted_or_denied')

  mockKit.queryStatisticsForQuantity
    .mockResolvedValueOnce({ sumQuantity: { quantity: 12.7 } })
    .mockResolvedValue({})
  expect(await iPhoneSteps.getStepCountFrom('2026-01-14T00:00:00Z')).toBe(12.7)
  expect(await iPhoneSteps.getStepCountFrom('2026-01-14T00:00:00Z')).toBeNull()
})

const refusedOnce = { granted: false, status: 'denied', canAskAgain: true }
const neverAsked = { ...refusedOnce, status: 'undetermined' }

test.each([
  ['at the first question', neverAsked, undefined, { ...refusedOnce, granted: true }, 'granted'],
  ['with a refusal', neverAsked, undefined, refusedOnce, 'denied'],
  ['for good', neverAsked, undefined, { ...refusedOnce, canAskAgain: false }, 'granted_or_denied'],
  ['after the reason', refusedOnce, 'Allow', { ...refusedOnce, granted: true }, 'granted'],
  ['to the reason', refusedOnce, 'Later', undefined, 'denied'],
])('Android answers %s', async (_, before, pressed, answer, status) => {
  const show = jest.spyOn(alerts, 'show').mockImplementation(({ buttons }) => {
    buttons.find(({ text }) => text === pressed)?.onPress?.()
  })
  const ask = jest.mocked(pedometer.requestPermission).mockReset()
  if (answer) ask.mockResolvedValue(answer)
  jest.mocked(pedometer.permission).mockResolvedValue(before)
  expect(await androidSteps.requestAuthorization(rationale)).toBe(status)
  expect(show).toHaveBeenCalledTimes(pressed ? 1 : 0)
  expect(ask).toHaveBeenCalledTimes(answer ? 1 : 0)
  show.mockRestore()
})

import { renderHook, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { checkIfDoctorUnavailable, useChatRequirePhoneNumber, useDoctorAiEnabled } from './chatRules'

const server = withLocalServer()
afterEach(() => jest.useRealTimers())

test.each([
  ['2026-01-15T22:59:00Z', false],
  ['2026-01-15T23:00:00Z', true],
  ['2026-01-15T05:59:00Z', true],
  ['2026-01-15T06:00:00Z', false],
  ['2026-07-15T05:00:00Z', false],
])('at %s the doctors are away: %s', (now, isAway) => {
  jest.useFakeTimers({ now: new Date(now) })
  expect(checkIfDoctorUnavailable()).toBe(isAway)
})

const flag = { name: 'clinic_doctor_ai', isActive: true }
const only = (...restrictedSpecialty: string[]) => [{ ...flag, featureMetadata: { restrictedSpecialty } }]

test.each([
  [undefined, false],
  [[flag], true],
  [
    [
      { ...flag, isActive: false },
      { ...flag, name: 'other' },
    ],
    false,
  ],
  [only('psychology'), true],
  [only('pediatrics'), false],
  [only(), false],
])('with the flags %j the assistant answers in psychology: %s', (features, isEnabled) => {
  expect(renderHook(() => useDoctorAiEnabled(features, 'psychology')).result.current).toBe(isEnabled)
})

test.each([
  [151, 'psychology', true],
  [151, 'physiotherapy', false],
  [101, 'psychology', false],
] as const)('member %s is asked for a number in %s: %s', async (as, specialty, isAsked) => {
  const { result } = renderApiHook(
    server,
    () => ({ isAsked: useChatRequirePhoneNumber(specialty), profile: useClinicUserQuery().data }),
    { as },
  )
  expect(result.current.isAsked).toBe(false)
  await waitFor(() => expect(result.current.profile).toBeDefined())
  expect(result.current.isAsked).toBe(isAsked)
})

import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { authHelpers } from '@/api-sdk/core'
import * as company from './companyOnboarding'
import * as employee from './employeeOnboarding'
import * as partner from './partnerOnboarding'
import { useCheckEmailExistenceMutation } from './signUp'

const server = withLocalServer()

const person = { firstName: 'Nuria', lastName: 'Campos', password: 'Girasol-2026' }

beforeEach(() => {
  const tab: Record<string, string> = { employeeOnboardingToken: 'es-employee-1' }
  Object.assign(globalThis, { sessionStorage: { getItem: (name: string) => tab[name] ?? null } })
})
afterAll(() => void Reflect.deleteProperty(globalThis, 'sessionStorage'))

runServices(server, 6106, {
  employeeProducts: [() => employee.useProductsQuery(6501)],
  companyProducts: [() => company.useProductsQuery(6501)],
  useCompanyOnboardingSignUpMutation: [
    () => company.useCompanyOnboardingSignUpMutation(),
    { ...person, email: 'nuria@example.test' },
  ],
  useUpdateAdminEmailLangMutation: [() => company.useUpdateAdminEmailLangMutation(), { lang: 'en' }],
  usePartnerOnboardingQuery: [() => partner.usePartnerOnboardingQuery('es/partner?1')],
  usePartnerOnboardingSignUpMutation: [
    () => partner.usePartnerOnboardingSignUpMutation(),
    { ...person, token: 'es-partner-1' },
  ],
  useAddPartnerPhoneNumberMutation: [
    () => partner.useAddPartnerPhoneNumberMutation(),
    { token: 'es-partner-1', phone: '+34600000111' },
  ],
  useCheckEmailExistenceMutation: [
    () => useCheckEmailExistenceMutation(),
    { email: 'nuria@example.test', active: true },
  ],
})

const renderOnboarding = (isRead = true) =>
  renderApiHook(
    server,
    () => ({
      record: employee.useGetEmployeeOnboardingQuery({ enabled: isRead }),
      update: employee.useUpdateEmployeeOnboardingMutation({ id: 6501 }),
      changeLang: employee.useUpdateEmployeeOnboardingEmailLangMutation({ id: 6501 }),
      signUp: employee.useEmployeeOnboardingSignUpMutation(),
      confirm: employee.useConfirmEmployeeOnboardingMutation({ id: 6501 }),
    }),
    { locale: 'es-ES' },
  )

test('an invited employee corrects what is known of them, signs up and confirms', async () => {
  const { result } = renderOnboarding()
  await waitFor(() => expect(result.current.record.data).toMatchObject({ lang: 'es', firstName: null }))
  const { email } = result.current.record.data ?? {}

  await act(() => result.current.update.mutateAsync(person))
  await act(() => result.current.changeLang.mutateAsync('en'))
  const { password, ...names } = person
  await waitFor(() => expect(result.current.record.data).toMatchObject({ ...names, email, lang: 'en' }))
  expect(result.current.record.data).not.toHaveProperty('password')

  const fetch = jest.spyOn(globalThis, 'fetch')
  server.fault({ path: '/employee_onboardings/users', cut: 'after', times: 1 })
  await act(() => result.current.signUp.mutateAsync(person))
  expect(JSON.stringify(fetch.mock.calls)).not.toContain(password)
  const { enrollment } = await act(() => result.current.confirm.mutateAsync())
  await waitFor(() => expect(result.current.record.data?.enrollmentStartDate).toBe(enrollment.startDate))
  expect(authHelpers.currentUserID()).toBe(server.world.accountOf(String(email))?.id)
})

test('a change makes no record out of itself', async () => {
  const { result, sdk } = renderOnboarding(false)
  await act(() => result.current.changeLang.mutateAsync('en'))
  expect(sdk.queryClient.getQueryData(employee.useGetEmployeeOnboardingQuery.getKey())).toBeUndefined()
})

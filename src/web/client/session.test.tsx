import { act, renderHook } from '@testing-library/react-native'
import { use, type ReactNode } from 'react'
import { withLocalServer } from '@test/server'
import {
  useCompanyOnboardingsQuery,
  useSelfServeCompanyOnboardingSignupMutation,
} from '@/api-sdk/be/company/companyOnboarding'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useDownloadBillingChangesFileMutation } from '@/api-sdk/fr/company/billingChanges'
import { useAdminedCompanyQuery } from '@/api-sdk/fr/company/adminedCompanies'
import { shownToasts, showToast } from '@/design-system/web/toast/toasts'
import { EncryptionContext, EncryptionProvider } from '@/encryption'
import { passwordHashes } from '@/encryption/passwordHashes'
import { files } from '@/platform/files'
import { storage } from '@/foundation/storage'
import { PASSWORD } from '@local-server/people'
import { ConfigProvider, getConfig } from './config'
import { getImpersonationState } from './impersonation'
import { PageApiProvider } from './PageApiProvider'
import { useLogoutFunction, useSignIn } from './session'

const server = withLocalServer()
const replace = jest.fn()

afterEach(() => jest.restoreAllMocks())

beforeEach(() => {
  replace.mockClear()
  Object.assign(window, { addEventListener() {}, removeEventListener() {} })
  Object.assign(globalThis, { location: { search: '', pathname: '/employees', hash: '', replace } })
  // A browser's cookies.
  const send = globalThis.fetch
  let cookie = ''
  globalThis.fetch = async (address, init) => {
    const answer = await send(address, { ...init, headers: { ...init?.headers, cookie } })
    cookie = answer.headers.get('set-cookie')?.split(';')[0] ?? cookie
    return answer
  }
})

const usePage = () => ({
  userId: useCurrentUserId(),
  signIn: useSignIn(),
  signUp: useSelfServeCompanyOnboardingSignupMutation(),
  onboardings: useCompanyOnboardingsQuery({}, { enabled: false }),
  company: useAdminedCompanyQuery(801, { enabled: false }),
  exportChanges: useDownloadBillingChangesFileMutation(),
  logOut: useLogoutFunction(),
  cache: useApiSdk().queryClient,
  keyring: use(EncryptionContext),
})

function openPage() {
  const config = { ...getConfig('fr'), apiHost: 'http://local/api' }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <EncryptionProvider>
      <ConfigProvider value={config}>
        <PageApiProvider>{children}</PageApiProvider>
      </ConfigProvider>
    </EncryptionProvider>
  )
  return renderHook(usePage, { wrapper }).result
}
type Page = ReturnType<typeof openPage>

const company = {
  email: 'new@example.test',
  password: 'Zonnebloem-2026',
  companyName: 'Atelier',
  adminFirstName: 'An',
  adminLastName: 'Maes',
  lang: 'fr',
  estimatedEmployeesCount: 3,
  healthPlanBundlePrefix: 'G_1',
  partnerParticipation: 50,
  childParticipation: 50,
}

const odile = { email: 'odile.barre@example.test', password: PASSWORD }

test('whoever signs up on a page is signed in there', async () => {
  const page = openPage()
  await act(() => page.current.signUp.mutateAsync(company))
  expect(page.current.userId).toBe(server.world.accountOf(company.email)?.id)
  const { data } = await act(() => page.current.onboardings.refetch())
  expect(data).toMatchObject([{ companyName: 'Atelier' }])
})

/** Odile is one of the staff here, and has an account open: that of somebody who runs companies. */
async function openAsStaff() {
  server.world.staff.add(134)
  storage.setString('impersonatedUserId', '134')
  storage.setString('impersonationMode', 'read-write')
  storage.setString('impersonationExpiresAt', String(Date.now() + 60_000))
  const page = openPage()
  await act(() => page.current.signIn(odile))
  return page
}

test.each<[string, redirection: string | undefined, end: (page: Page) => Promise<unknown>]>([
  ['they sign out', undefined, (page) => page.current.logOut()],
  [
    'they sign out while the server fails',
    undefined,
    async (page) => {
      server.fault({ path: '/logout', status: 503 })
      await expect(page.current.logOut()).rejects.toMatchObject({ status: 503 })
    },
  ],
  [
    'the server ends their session',
    '/login?nextLocation=%2Femployees',
    async (page) => {
      await server.control('/expire-sessions')
      await page.current.company.refetch()
    },
  ],
  [
    'somebody else signs in',
    undefined,
    (page) => page.current.signIn({ email: 'camille.moreau@example.test', password: PASSWORD }),
  ],
])('nothing of a person stays on a page once %s', async (_, redirection, end) => {
  const page = await openAsStaff()
  await act(() => page.current.company.refetch())
  const hash = new Uint8Array(32).fill(5)
  await act(() => passwordHashes.saveCurrent(async () => ({ current: hash, legacy: hash })))
  showToast({ message: 'The exemption of Camille was not sent', duration: null })
  const file = await act(() =>
    page.current.exportChanges.mutateAsync({
      companyIds: [801, 802],
      month: '2026-11',
      exportType: 'full_employee_base',
      exportFormat: 'csv',
    }),
  )
  const { keyring } = page.current

  await act(() => end(page))
  expect(replace.mock.lastCall?.[0]).toBe(redirection)
  expect(await files.exists(file)).toBe(false)
  expect(getImpersonationState()).toEqual({ impersonationMode: 'read-only' })
  expect([shownToasts(), passwordHashes.get(), keyring.get()]).toEqual([[], {}, { isCleared: true }])
  expect(
    page.current.cache.getQueryCache().findAll({ predicate: ({ state }) => state.data !== undefined }),
  ).toEqual([])
})

test.each([
  ['the time is over', () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000)],
  ['another tab has turned to another member', () => storage.setString('impersonatedUserId', '102')],
])('once %s, nothing leaves a page that still shows a member to staff', async (_, change) => {
  const page = await openAsStaff()
  const sent = server.requests.length
  change()
  await act(() => expect(page.current.signUp.mutateAsync(company)).rejects.toThrow('The session has ended'))
  expect(server.requests).toHaveLength(sent)
})

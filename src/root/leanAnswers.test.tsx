import { act, screen, waitFor } from '@testing-library/react-native'
import { leaveOut } from '@test/leanAnswers'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient, UnexpectedAnswerError } from '@/api-sdk/core'
import BeApp from '@/be-mobile/BeApp'
import { PASSWORD_HASH_BYTES } from '@/encryption/constants'
import { passwordHashes } from '@/encryption/passwordHashes'
import EsApp from '@/es-mobile/EsApp'
import FrApp from '@/fr-mobile/FrApp'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 30_000 }

type Page = [name: string, words: (string | RegExp)[], params?: object]

test.each<[country: string, app: CountryApp, member: number, pages: Page[]]>([
  [
    'France',
    FrApp,
    101,
    [
      ['InsuranceTab', ['Osteopathy', 'Quote']],
      ['UserProfileTab', [/^Julien Moreau/, 'Kivo Vert with option 1']],
      ['EmployeeCoverage', ['€89.20 a month']],
      ['CoverageCategoryListV2', ['Eye care'], { bundleVersion: '12' }],
      ['UpdateBankingInfo', ['Account we debit']],
      ['MedicalChatConversations', ['Physiotherapy']],
    ],
  ],
  [
    'Belgium',
    BeApp,
    2101,
    [
      ['Home', ['Medicines', /Health fund statement/]],
      ['Profile', ['Lotte Peeters', 'Noor']],
      ['CoverageSearch', ['Alternative medicine']],
      ['UserPersonalInfo', [/^BE/], { userId: 2101 }],
      ['Health', [/^Your questions and the medical team/]],
    ],
  ],
  [
    'Spain',
    EsApp,
    6101,
    [
      ['Payments', [/^Physiotherapy/]],
      ['Profile', ['Carla', 'Insurance documents']],
      ['Coverage', ['Mental health']],
      ['UserPersonalInfo', ['marta.iglesias@example.test'], { dependentId: 6301 }],
    ],
  ],
])('%s: members find their own, whatever answers leave out', async (_, app, member, pages) => {
  server.signIn(member)
  const hash = new Uint8Array(PASSWORD_HASH_BYTES)
  await passwordHashes.saveCurrent(async () => ({ current: hash, legacy: hash }))
  leaveOut()

  await renderApp(app)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  for (const [name, words, params] of pages) {
    act(() => rootNavigation.navigate(name, params))
    for (const one of words) await screen.findAllByText(one, { includeHiddenElements: true }, slowly)
  }
  const queries = queryClient.getQueryCache().getAll()
  expect(queries.filter(({ state }) => state.error instanceof UnexpectedAnswerError)).toEqual([])
})

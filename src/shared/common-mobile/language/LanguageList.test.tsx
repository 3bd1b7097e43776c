/*
 * Runs the language list inside a whole test app and checks what a choice sets off beyond the list
 * itself. The first test follows a switch to text that comes from the server, the second lets an
 * earlier choice finish after a later one, and the third watches which languages reach the
 * member's record. All three press the list's own rows, so they pass through useChooseLocale as a
 * member would.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { beFamilies } from '@local-server/be/families'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useBalanceQuery } from '@/api-sdk/be/overpayments'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { storage } from '@/foundation/storage'
import { currentLocale, type TextFile } from '@/foundation/texts'
import { device } from '@/platform/device'
import { LanguageList } from './LanguageList'
import { detectLocale } from './locale'
import { useUpdateUserLang } from './useUpdateUserLang'

const server = withLocalServer()

test('the insurer’s words change with the language', async () => {
  function Debt() {
    const { data } = useBalanceQuery()
    return (
      <>
        <Text>{data?.lastOverpaymentEvent?.comment}</Text>
        <LanguageList />
      </>
    )
  }
  server.signIn(2102)
  const app = testApp([], { country: 'be', locales: ['nl-BE', 'fr-BE'], fallbackLocale: 'nl-BE' })
  await renderApp({ ...app, features: [app.features[0]!, { routes: { Dashboard: screenOf(Debt) } }] })
  await screen.findByText(/ziekenfonds/)
  fireEvent.press(screen.getByText('Français'))
  await screen.findByText(/mutualité/)
})

test('of two quick choices the last one is also remembered', async () => {
  // Keeps the English texts pending until the test calls arrive, so the first choice can end after
  // the second.
  let arrive!: (texts: { default: TextFile }) => void
  const slowEnglish = new Promise<{ default: TextFile }>((resolve) => (arrive = resolve))
  const app = testApp()
  storage.setString('@fr-mobile:locale', 'fr-FR')
  const list = {
    when: 'signedOut' as const,
    routes: { Landing: screenOf(() => <LanguageList />) },
    texts: { fr: async () => ({ default: {} }), en: () => slowEnglish },
  }
  await renderApp({ ...app, features: [app.features[0]!, list] })
  fireEvent.press(await screen.findByText('English'))
  fireEvent.press(screen.getByText('Français'))
  // French settles first, then the English texts arrive. When that first choice resumes after
  // changeLocale, the current locale is fr-FR, so it must not store its own. detectLocale reads
  // the storage again, which shows what the next start would use.
  await act(async () => {})
  await act(async () => arrive({ default: {} }))
  expect([currentLocale(), detectLocale(app)]).toEqual(['fr-FR', 'fr-FR'])
})

test('the insurer writes in the language that a member chooses, never in one that only stands in for theirs', async () => {
  function Account() {
    const { data } = useCurrentUserQuery()
    useUpdateUserLang(data)
    return (
      <>
        <Text>{data?.email}</Text>
        <LanguageList />
      </>
    )
  }
  // Italian matches neither nl-BE nor fr-BE and nothing is stored, so the app falls back to nl-BE.
  // The record says "en", so the languages differ and only isMereFallback holds back a request.
  device.language = () => 'it'
  const { user } = server.world.state(beFamilies).byId(2102)!
  user.lang = 'en'
  server.signIn(2102)
  const app = testApp([], { country: 'be', locales: ['nl-BE', 'fr-BE'], fallbackLocale: 'nl-BE' })
  await renderApp({ ...app, features: [app.features[0]!, { routes: { Dashboard: screenOf(Account) } }] })
  await screen.findByText(user.email!)
  for (const [name, lang] of [
    ['Français', 'fr'],
    ['Nederlands', 'nl'],
  ] as const) {
    fireEvent.press(screen.getByText(name))
    await waitFor(() => expect(user.lang).toBe(lang))
  }
  // One request for each press. A third would mean that the fallback had been sent on arrival.
  expect(server.requests.filter((request) => request.startsWith('PATCH'))).toHaveLength(2)
})

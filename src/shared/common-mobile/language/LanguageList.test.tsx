import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useBalanceQuery } from '@/api-sdk/be/overpayments'
import { storage } from '@/foundation/storage'
import { currentLocale, type TextFile } from '@/foundation/texts'
import { LanguageList } from './LanguageList'
import { detectLocale } from './locale'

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
  await act(async () => {})
  await act(async () => arrive({ default: {} }))
  expect([currentLocale(), detectLocale(app)]).toEqual(['fr-FR', 'fr-FR'])
})

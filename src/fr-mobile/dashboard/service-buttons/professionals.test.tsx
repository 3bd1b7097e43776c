import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { help } from '../help/feature'
import { serviceButtons } from './feature'
import { TalkToDietitianCTA } from './TalkToDietitianCTA'
import { TalkToOpticianCTA } from './TalkToOpticianCTA'

const server = withLocalServer()
const forms = ['serviceButton', 'link', 'button', 'floatingButton'] as const

const Buttons = () => (
  <>
    {forms.map((type) => (
      <TalkToDietitianCTA key={type} type={type} title={type} />
    ))}
    <TalkToOpticianCTA type="button" title="optician" context="eyewear" />
    <Text>Buttons</Text>
  </>
)
const Conversation = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>

async function open() {
  server.signIn(101)
  const routes = { Buttons: screenOf(Buttons), MedicalConversation: screenOf(Conversation) }
  await renderApp(testApp([help, serviceButtons, { routes }], { useFlagsQuery: useFeatureFlagsQuery }))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('Buttons'))
}

test('every form leads to somebody who answers, also when the list of topics hides that chat', async () => {
  server.fault({
    path: '/features',
    body: [
      { name: 'shop_talk_to_dietitian' },
      { name: 'talk_to_optician' },
      { name: 'medical_chat_triage', feature_metadata: { hidden_items: ['nutrition', 'optic'] } },
    ],
  })
  await open()
  for (const type of forms) {
    fireEvent.press(await screen.findByText(type))
    await screen.findByText(/"specialty":"dietetics".*"suggestedGoals"/)
    act(() => rootNavigation.goBack())
  }
  fireEvent.press(await screen.findByText('optician'))
  await screen.findByText(/"specialty":"optician".*an optician will advise you/)
})

test('nothing leads to a specialty that nobody serves', async () => {
  server.fault({
    path: '/clinic/medical_conversation_specialty_availabilities',
    body: [{ specialty: 'dietetics', is_available: true }],
  })
  await open()
  await screen.findByText('button')
  expect(screen.queryByText('optician')).toBeNull()
})

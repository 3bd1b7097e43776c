import { act, fireEvent, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { programApp } from '@test/programs'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { programFeatures } from '../features'
import { healthProgramActions } from '../state/healthPrograms'

const server = withLocalServer()
const programSlug = 'back-pain'

/** The page from which the member comes, at the end of the programme. */
function Space() {
  const dispatch = useDispatch()
  useEffect(() => {
    const updatedFields = { status: 'enrolled', currentDay: 6, assignedCoachMedicalAdminId: 'ma-2' }
    dispatch(healthProgramActions.sync({ programSlug, updatedFields }))
  }, [dispatch])
  return <Text>Space</Text>
}

test('who feels worse after a programme is led to the coach, before any reward', async () => {
  server.signIn(101)
  openLater('SpaceScreen')
  const app = programApp([
    ...programFeatures,
    {
      routes: {
        SpaceScreen: screenOf(Space),
        MedicalConversation: screenOf(() => <Text>Conversation</Text>),
      },
    },
  ])
  await renderApp(app)
  await screen.findByText('Space')
  act(() => rootNavigation.navigate('HealthProgramOffBoardingEffectiveness', { programSlug }))

  const slider = await screen.findByLabelText('Your back now')
  const move = (actionName: string) =>
    fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } })
  move('decrement')
  expect(screen.queryByText('Write to Noé')).toBeNull()
  for (let step = 0; step < 4; step++) move('increment')
  fireEvent.press(await screen.findByText('Write to Noé'))
  expect(await screen.findByText('Conversation')).toBeOnTheScreen()
})

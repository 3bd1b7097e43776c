import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { fakeDate } from '@test/fakeDate'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { passwordHashes } from '@/encryption/passwordHashes'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
afterEach(() => jest.useRealTimers())

test('whoever tells an exercise’s assistant what weighs on them finds people to call, and comes back to their words', async () => {
  server.signIn(160)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  // The numbers are open already, below the exercise.
  act(() => rootNavigation.navigate('EmergencyResources'))
  const exercise = { programSlug: 'move-better', taskId: 'mb-7', exerciseId: 'ai-1' }
  act(() => rootNavigation.navigate('HealthProgramAIExercise', exercise))
  await screen.findByText(/Hello Paul/, {}, slowly)

  fireEvent.press(screen.getByText('Need help right now?'))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EmergencyResources'), slowly)
  expect(await screen.findAllByText(/Call 3114/, {}, slowly)).not.toHaveLength(0)
  act(() => rootNavigation.goBack())
  expect(await screen.findByText(/Hello Paul/, {}, slowly)).toBeOnTheScreen()
})

test.each([
  ['Sleep', '2026-12-29T02:10:00Z'],
  ['Sleep', '2026-12-29T10:00:00Z'],
  ['Mental wellbeing', '2026-12-29T10:00:00Z'],
])('who can’t go on finds whom to call on each page of "%s", at %s', async (topic, now) => {
  jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })
  fakeDate(Date.parse(now))
  server.signIn(140)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('MedicalChat'))
  fireEvent.press((await screen.findAllByRole('button', { name: topic }, slowly))[0]!)
  await screen.findByText('Need help right now?', {}, slowly)
  fireEvent.press(screen.getByText('Write to the medical team'))
  fireEvent.press(await screen.findByText(/Call 3114 or 15/, {}, slowly))
  expect(await screen.findAllByText(/Call 3114/, {}, slowly)).not.toHaveLength(0)
})

test('a therapist’s patient and a baby’s parent find whom to call above what they write', async () => {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  for (const [specialty, help] of [
    ['therapy', /Call 3114 or 15/],
    ['childcare', 'Is it an emergency?'],
  ] as const) {
    act(() => rootNavigation.navigate('MedicalConversation', { specialty }))
    await screen.findByText(help, {}, slowly)
  }
})

async function feelMuchWorse(...steps: string[]) {
  const slider = await screen.findByLabelText('How is your back?', {}, slowly)
  for (let times = 0; times < 5; times++)
    await act(async () =>
      fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } }),
    )
  for (const step of steps) {
    const button = await screen.findByText(step, {}, slowly)
    await act(() => new Promise((resolve) => setTimeout(resolve, 600))) // a card that has just come ignores presses
    fireEvent.press(button)
  }
}

test('whoever feels much worse after an exercise is told to rest, and not to start the next one', async () => {
  server.signIn(151)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  const day = { programSlug: 'back-pain', taskId: 't-1' }
  act(() =>
    rootNavigation.navigate('HealthProgramNavigator', { screen: 'HealthProgramPostExercise', params: day }),
  )
  await feelMuchWorse('Continue', 'Skip', 'No reminder', 'See what it is')
  await screen.findByText(/Take a break/, {}, slowly)
  const [main, other] = await screen.findAllByText(/^(Start now|Later)$/, {}, slowly)
  expect([main, other]).toEqual([screen.getByText('Later'), screen.getByText('Start now')])
})

test('whoever tells their coach so in a check-up doesn’t return to the end of the day, which offers the next one', async () => {
  jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  const day = { programSlug: 'back-pain', taskId: 't-2' }
  act(() =>
    rootNavigation.navigate('HealthProgramNavigator', { screen: 'HealthProgramPostExercise', params: day }),
  )
  await screen.findByLabelText('How is your back?', {}, slowly)
  const checkup = { programSlug: 'back-pain', eventSlug: 'halfway' }
  act(() => rootNavigation.navigate('HealthProgramPostExerciseCheckup', checkup))
  await screen.findByText('Page 1 of 2', {}, slowly)
  await feelMuchWorse('Continue', 'It’s too much', 'Send')
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('SpaceScreen'), slowly)
})

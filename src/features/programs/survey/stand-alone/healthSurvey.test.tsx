import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import Wheels from 'react-native-date-picker'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { useMedicalProfileCollectedTraitsQuery } from '@/api-sdk/fr/medicalProfile'
import { queryClient } from '@/api-sdk/core'
import { addYears } from '@/foundation/dates'
import { analytics } from '@/platform/analytics'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { programFeatures } from '../../features'

const server = withLocalServer()
const sent = jest.spyOn(analytics, 'send')

/** A question ignores presses in its first moment, so that a double tap doesn't answer it. */
async function press(name: string) {
  const found = await screen.findByRole('button', { name })
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
  fireEvent.press(found)
}

const stored = () =>
  queryClient
    .getQueryData<{ trait: string; properties: { value: unknown } }[]>(
      useMedicalProfileCollectedTraitsQuery.getKey(),
    )
    ?.map(({ trait, properties }) => [trait, properties.value])
    .slice(-5)

test('a survey of its own asks for a birth date and for words, and closes once it is worked out', async () => {
  server.signIn(160)
  await renderApp(testApp([...programFeatures], { locales: ['en-FR'] }))
  await screen.findByText('Dashboard')
  const start = { surveySlug: 'health-survey', itemId: 'hs-1-start' }
  act(() => rootNavigation.navigate('HealthSurveyTransition', start))

  await screen.findByRole('heading', { name: 'Hello Paul' })
  await press('Start')
  await screen.findByText('When were you born?')
  const pick = (date: Date) => fireEvent(screen.UNSAFE_getByType(Wheels), 'dateChange', date)
  pick(addYears(new Date(), -15))
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled()
  pick(addYears(new Date(), -41))
  await press('Continue')

  fireEvent.press(await screen.findByRole('button', { name: 'None of these' }))
  await press('Continue')
  await screen.findByText(/How strong is your/)
  // A link to a tab would throw the answers away.
  act(() => rootNavigation.navigate('Dashboard'))
  await screen.findByText(/You haven’t finished here/)
  await press('Continue')
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Lower back' }))
  await press('Continue')
  await screen.findByRole('button', { name: 'Skip' })
  fireEvent.changeText(screen.getByPlaceholderText('Write a few words'), 'Dormir {{ name }}')
  await press('Continue')

  await screen.findByText('We’re reading your answers')
  await waitFor(() =>
    expect(stored()).toEqual([
      ['age', 41],
      ['health_worry', 'none'],
      ['pain_now', 5],
      ['pain_now_areas', 'lower_back'],
      ['health_wish', 'Dormir {{ name }}'],
    ]),
  )
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Dashboard'), { timeout: 6000 })
  expect(JSON.stringify(sent.mock.calls)).not.toMatch(/lower_back|Dormir/)

  act(() => rootNavigation.navigate('HealthSurveyDebugModal', { surveySlug: 'health-survey' }))
  await screen.findByText('pain_now: 5')
  await press('Reset answers')
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Dashboard'))
  expect(stored()).not.toContainEqual(['pain_now', 5])
}, 20_000)

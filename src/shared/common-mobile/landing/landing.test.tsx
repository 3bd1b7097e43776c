/*
 * Drives the landing screen inside a small app with real navigation and a store, to check when the
 * slides are offered, resumed and counted as seen. `openLanding` renders the app and returns the
 * list of tracked events. The tests then press buttons by name and move between Landing,
 * Preferences and End. Landing stays mounted beneath the others, so going back shows what it kept
 * and what it reset.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Dimensions, Text } from 'react-native'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { common } from '../feature'
import { rootNavigation } from '../navigation/rootNavigation'
import { preferences } from '../preferences/feature'
import { preferencesReducer } from '../store/preferences'
import { TrackingProvider, type TrackingEvent } from '../tracking/TrackingProvider'
import { LandingScreen } from './LandingScreen'
import { landingShape, landingReducer } from './landingSlice'

const icon = { visual: 'UmbrellaHeart', variant: 'green-to-blue' } as const
const pages = ['One', 'Two'].map((title) => ({ icon, title, message: '' }))

async function openLanding(fontScale = 1) {
  // Set before rendering, so that the first render already reads it. At 568 high, the raised
  // slides also cover the greeting.
  Dimensions.set({ window: { width: 320, height: 568, scale: 2, fontScale } })
  // The same array is returned and goes on filling, so a test can read it after its last press.
  const events: TrackingEvent[] = []
  const Landing = () => (
    <TrackingProvider dispatch={(event) => events.push(event)}>
      <LandingScreen
        pages={pages}
        endPage={<Text>Ways in</Text>}
        rightItem={null}
        onSlideshowEnd={() => rootNavigation.navigate('End')}
      />
    </TrackingProvider>
  )
  const routes = { Landing: screenOf(Landing), End: screenSaying('The end') }
  await renderApp(
    testApp([], {
      features: [common, preferences, { when: 'signedOut', routes }],
      store: {
        key: 'testRoot',
        reducers: { preferences: preferencesReducer, landing: landingReducer },
        saved: { landing: landingShape },
      },
    }),
  )
  await screen.findByText('Welcome to Kivo')
  return events
}

/**
 * Both slides stay mounted, each with a Next button, and this query fails on two matches. It finds
 * one because `outOfReach` hides the other.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
const goBack = () => act(() => rootNavigation.goBack())

test('the slides count as seen only at their end, and start over after a reset', async () => {
  const events = await openLanding()
  await press('Get started')
  await press('Next')

  // Leaving halfway lowers the panel but doesn't mark the slides as seen. Start is therefore
  // offered again, and the slideshow still stands at its second page.
  await act(async () => rootNavigation.navigate('Preferences'))
  await goBack()
  expect(screen.queryByText('Two')).toBeNull()
  await press('Get started')
  expect(screen.getByText('Two')).toBeOnTheScreen()
  await press('Next')
  await screen.findByText('The end')
  // The start button reports 0 on both presses, the first Next reports 1, and the second one ends
  // the slideshow. That last event has no position, so its name stands in the list.
  expect(events.map(({ name, properties }) => properties?.carousel_position ?? name)).toEqual([
    0,
    1,
    0,
    'carousel_ended',
  ])

  // Once the end is reached, going back unmounts the slideshow. After the reset a new one mounts,
  // which is why it opens at One and not where the last one stopped.
  await goBack()
  expect(screen.getByText('Ways in')).toBeOnTheScreen()
  await act(async () => rootNavigation.navigate('Preferences'))
  await press('Reset landing slideshow')
  await goBack()
  await press('Get started')
  expect(screen.getByText('One')).toBeOnTheScreen()
})

// 1.5 is the limit itself: slides are offered only below it.
test('with large letters the ways in show at once', async () => {
  await openLanding(1.5)
  expect(screen.getByText('Ways in')).toBeOnTheScreen()
  expect(screen.queryByText('Get started')).toBeNull()
})

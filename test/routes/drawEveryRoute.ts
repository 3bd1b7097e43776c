import { act, screen, waitFor } from '@testing-library/react-native'
import { createElement, useState, type ComponentType } from 'react'
import { format } from 'node:util'
import { createCamelCaseApi, queryClient } from '@/api-sdk/core'
import { PASSWORD_HASH_BYTES } from '@/encryption/constants'
import { passwordHashes } from '@/encryption/passwordHashes'
import { addLogSink } from '@/foundation/logger'
import { device } from '@/platform/device'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import type { LoadScreen } from '@/shared/common-mobile/app/feature'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { collectRoutes, type Route } from '@/shared/common-mobile/navigation/routes'
import { createTestApi } from '../api'
import { withLocalServer } from '../server'
import { renderApp, screenOf, screenSaying } from '../testApp'
import { withEmptyPlaces } from './emptyPlaces'
import { withLeastAnswers } from './leastAnswers'
import type { Sample } from './samples'

// The kit's stand-in gives no number, and the app would report that.
device.appVersion = '1.0.0'

const QUIET_LOOKS = 5

function withScreen(app: CountryApp, name: string, load: LoadScreen): CountryApp {
  const route = { ...collectRoutes(app).get(name), load }
  const features = app.features.map((feature) =>
    name in (feature.routes ?? {}) ? { ...feature, routes: { ...feature.routes, [name]: route } } : feature,
  )
  return { ...app, features }
}

type Drawn = { type: string; children: Drawn[] | null } | Drawn[] | string | null

function textsIn(drawn: Drawn, parent = ''): { text: string; parent: string }[] {
  if (!drawn) return []
  if (typeof drawn === 'string') return [{ text: drawn, parent }]
  if (Array.isArray(drawn)) return drawn.flatMap((child) => textsIn(child, parent))
  return (drawn.children ?? []).flatMap((child) => textsIn(child, drawn.type))
}

/** Watches the app until it has drawn the screen and come to rest, or until there is a fault. */
function watch(isDrawn: () => boolean, faults: string[]) {
  let quiet = 0
  let before = ''
  return waitFor(
    () => {
      const texts = textsIn(screen.toJSON())
      // A browser draws such a text all the same. A phone doesn't.
      for (const { text, parent } of texts)
        if (!parent.includes('Text')) faults.push(`"${text}" stands outside Text`)
      for (const { queryHash, state } of queryClient.getQueryCache().getAll())
        if (state.error) faults.push(`${queryHash} failed: ${state.error}`)
      if (faults.length) return
      if (!isDrawn()) throw new Error('The route does not open for this member')

      // One answer often leads to the next question, so a single quiet moment isn't the end.
      const now = JSON.stringify(texts)
      quiet = now !== before || queryClient.isFetching() || queryClient.isMutating() ? 0 : quiet + 1
      before = now
      if (quiet < QUIET_LOOKS) throw new Error('The screen never comes to rest')
    },
    { interval: 5 },
  )
}

/**
 * One test for each route: it opens on a phone, gets whole answers and then the least, and nothing complains. A country
 * with hundreds of them spreads them over files, each with its `[share, of]`: one alone would need all memory.
 */
export function drawEveryRoute(
  app: CountryApp,
  usualMember: number,
  samples: Record<string, Sample>,
  [share, of] = [0, 1],
) {
  const server = withLocalServer()
  const routes = [...collectRoutes(app).values()]
  // A navigator is drawn with each of its screens.
  const screens = routes.filter(({ name }) => !routes.some((route) => route.in === name))
  const ownScreens = screens.filter((_, index) => index % of === share)
  // Drawing the real tabs below every screen would take most of the time.
  const withBlankTabs = screens
    .filter((route) => route.in === 'Dashboard')
    .reduce((all, { name }) => withScreen(all, name, screenSaying(name)), app)

  /** From the outermost. */
  function navigatorsAround(route: Route): Route[] {
    const navigator = routes.find(({ name }) => name === route.in)
    return navigator ? [...navigatorsAround(navigator), navigator] : []
  }

  async function signIn(member: number) {
    server.signIn(member)
    // A real sign-in leaves these too, and the encryption can't start without them.
    const hash = new Uint8Array(PASSWORD_HASH_BYTES)
    await passwordHashes.saveCurrent(async () => ({ current: hash, legacy: hash }))
  }

  async function open({ name }: Route) {
    const sample = samples[name]?.params
    const params =
      typeof sample === 'function' ? await sample(createCamelCaseApi(createTestApi()).get) : sample
    act(() => rootNavigation.navigate(name, params))
  }

  const answers = withLeastAnswers()
  const emptyPlaceIn = withEmptyPlaces()

  let faults: string[] = []

  /** Draws the same screen again, by answers that bring the least. No text may show that something is missing. */
  async function drawWithLeast(drawAgain: () => void) {
    const before = textsIn(screen.toJSON()).map(({ text }) => text)
    answers.begin()
    await act(async () => void queryClient.invalidateQueries())
    await watch(() => true, faults)
    await act(async () => drawAgain())
    await watch(() => true, faults)
    for (const { text } of textsIn(screen.toJSON()).filter((one) => !before.includes(one.text))) {
      const written = emptyPlaceIn(text)
      if (written !== undefined) faults.push(`"${text}" lacks a word of "${written}"`)
      if (/\b(undefined|null|NaN|Invalid Date)\b|\[object/.test(text)) faults.push(`"${text}" is no text`)
    }
  }

  const note = (...words: unknown[]) => void faults.push(format(...words))
  addLogSink((level, message, context) => level === 'error' && note(message, context))
  beforeEach(() => {
    faults = []
    jest.spyOn(console, 'error').mockImplementation(note)
  })

  test.each(ownScreens.map((route) => [route.name, route] as const))('%s', async (name, route) => {
    const navigators = navigatorsAround(route)
    if ((navigators[0] ?? route).when !== 'signedOut') await signIn(samples[name]?.member ?? usualMember)

    // The current route wouldn't tell that it was drawn: a screen may lead elsewhere at once.
    const Screen = (await route.load()).default as ComponentType
    let drawAgain = () => {}
    const Watched = jest.fn((props: object) => {
      const [key, setKey] = useState(0)
      drawAgain = () => setKey(key + 1)
      return createElement(Screen, { ...props, key })
    })
    await renderApp(withScreen(withBlankTabs, name, screenOf(Watched)))
    await watch(rootNavigation.isReady, faults)
    for (const navigator of navigators.filter(({ name }) => samples[name]?.params)) {
      await open(navigator)
      await watch(rootNavigation.isReady, faults)
    }
    await open(route)
    await watch(() => Watched.mock.calls.length > 0, faults)

    await drawWithLeast(() => drawAgain())
    expect(faults).toEqual([])
  })
}

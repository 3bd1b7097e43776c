import { act, screen, waitFor } from '@testing-library/react-native'
import { createElement, type ComponentType } from 'react'
import { format } from 'node:util'
import { createCamelCaseApi, queryClient } from '@/api-sdk/core'
import { addLogSink } from '@/foundation/logger'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { collectRoutes, type Route } from '@/shared/common-mobile/navigation/routes'
import { createTestApi } from '../api'
import { withLocalServer } from '../server'
import { renderApp, screenOf } from '../testApp'
import type { Sample } from './samples'

/** The same app, which tells whether it has drawn that route. A screen may lead elsewhere at once. */
async function watching(app: CountryApp, route: Route) {
  const Screen = (await route.load()).default as ComponentType
  const Watched = jest.fn((props: object) => createElement(Screen, props))
  const features = app.features.map((feature) =>
    route.name in (feature.routes ?? {})
      ? { ...feature, routes: { ...feature.routes, [route.name]: { ...route, load: screenOf(Watched) } } }
      : feature,
  )
  return { watchedApp: { ...app, features }, isDrawn: () => Watched.mock.calls.length > 0 }
}

type Drawn = ReturnType<typeof screen.toJSON> | string

/** A browser draws such a text all the same. A phone crashes. */
function strayTexts(drawn: Drawn, parent = 'the root'): string[] {
  if (!drawn) return []
  if (typeof drawn === 'string') return /Text/.test(parent) ? [] : [`"${drawn}" stands in ${parent}, outside Text`]
  if (Array.isArray(drawn)) return drawn.flatMap((child) => strayTexts(child, parent))
  return (drawn.children ?? []).flatMap((child) => strayTexts(child, drawn.type))
}

const EAGERLY = { interval: 5 }

/** One test for each route: it opens on a phone, gets its answers, and nothing complains. */
export function drawEveryRoute(app: CountryApp, usualMember: number, samples: Record<string, Sample>) {
  const server = withLocalServer()
  const table = collectRoutes(app)
  const outermost = (route: Route): Route => {
    const holder = route.in && table.get(route.in)
    return holder ? outermost(holder) : route
  }

  let errors: string[] = []
  const note = (...words: unknown[]) => void errors.push(format(...words))
  addLogSink((level, message, context) => level === 'error' && note(message, context))
  beforeEach(() => {
    errors = []
    jest.spyOn(console, 'error').mockImplementation(note)
  })

  test.each([...table])('%s', async (name, route) => {
    const { member = usualMember, params: sample } = samples[name] ?? {}
    if (outermost(route).when !== 'signedOut') server.signIn(member)
    const params =
      typeof sample === 'function' ? await sample(createCamelCaseApi(createTestApi()).get) : sample
    const { watchedApp, isDrawn } = await watching(app, route)

    await renderApp(watchedApp)
    await waitFor(() => expect(rootNavigation.isReady()).toBe(true), EAGERLY)
    act(() => rootNavigation.navigate(name, params))
    // One answer often leads to the next question, so a single quiet moment isn't the end.
    let quiet = 0
    await waitFor(() => {
      errors.push(...strayTexts(screen.toJSON()))
      if (errors.length) return
      if (!isDrawn()) throw new Error(`"${name}" doesn't open for member ${member}`)
      quiet = queryClient.isFetching() + queryClient.isMutating() ? 0 : quiet + 1
      if (quiet < 3) throw new Error(`"${name}" never stops asking the server`)
    }, EAGERLY)

    expect(errors).toEqual([])
  })
}

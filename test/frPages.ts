import { act, screen, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '@/fr-mobile/FrApp'
import { renderApp, screenSaying } from './testApp'

const blankTabs = FrApp.features.map((feature) => ({
  ...feature,
  routes: Object.fromEntries(
    Object.entries(feature.routes ?? {}).map(([name, route]) => [
      name,
      'in' in route && route.in === 'Dashboard' ? { ...route, load: screenSaying(name) } : route,
    ]),
  ),
}))

/** Starts France's app with empty tabs, so that only the pages of a test ask and draw. Sign in first. */
export async function openFrApp() {
  await renderApp({ ...FrApp, features: blankTabs })
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
}

type Drawn = { children: Drawn[] | null } | Drawn[] | string | null
const wordsIn = (drawn: Drawn): string =>
  !drawn || typeof drawn === 'string'
    ? (drawn ?? '')
    : (Array.isArray(drawn) ? drawn : (drawn.children ?? [])).map(wordsIn).join('\u2028')

/** Draws a page alone, and gives its words once nothing changes any more. */
export async function readPage(name: string, params?: object) {
  act(() => rootNavigation.resetRoot({ index: 1, routes: [{ name: 'Dashboard' }, { name, params }] }))
  let [before, looks] = ['', 0]
  await waitFor(
    () => {
      const now = wordsIn(screen.toJSON() as Drawn)
      looks = now !== before || queryClient.isFetching() ? 0 : looks + 1
      before = now
      if (looks < 10) throw new Error(`${name} never comes to rest`)
    },
    { interval: 5 },
  )
  return before.replaceAll('\u2028', '')
}

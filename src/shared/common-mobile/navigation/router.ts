import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'
import { rootNavigation } from './rootNavigation'
import { firstRoute, type RouteTable } from './routes'
import { findUnfinishedBelow, tellUnfinished } from './unfinished'

interface Params {
  screen?: string
  params?: Params
  initial?: boolean
  pop?: boolean
}
interface Target {
  name: string
  params?: Params
}

const OPENING = ['NAVIGATE', 'PUSH', 'REPLACE', 'POP_TO']
/** Where a stack has nothing to pop, the way to its top goes on to the stack around it, and so to the tabs. */
const LEADING = [...OPENING, 'POP_TO_TOP']

/**
 * Left alone, `navigate` doesn't find a screen inside another navigator, and stacks a second copy of one
 * that lies below. This override, given to every navigator, lets a plain name reach its screen from anywhere.
 */
export function createAppRouter(table: RouteTable) {
  const routes = [...table.values()]
  const realName = (name: string) => routes.find(({ aliases }) => aliases?.includes(name))?.name ?? name
  const holder = (name: string) => table.get(name)?.in

  /** With `pop`, a screen that is open in there already is gone back to. */
  function into(navigator: string, { name, params }: Target, pop: boolean): Target {
    const isFirst = routes.find((route) => route.in === navigator)?.name === name
    const initial = isFirst || !table.get(navigator)?.rooted
    return { name: navigator, params: { screen: name, params, initial, pop } }
  }

  /** The screen that a target means, however it is nested: where it lives is the table's to say. */
  function innermost({ name, params }: Target): Target {
    const inner = params?.screen && realName(params.screen)
    const isNavigator = routes.some((route) => route.in === realName(name))
    if (isNavigator && inner && table.has(inner)) return innermost({ name: inner, params: params.params })
    return { name: realName(name), params }
  }

  /** The target as this navigator can open it, or nothing when it lies outside. */
  function place(wanted: Target, { routeNames }: NavigationState, pop = true): Target | undefined {
    let target = innermost(wanted)
    while (!routeNames.includes(target.name)) {
      const navigator = holder(target.name)
      if (!navigator) return undefined
      target = into(navigator, target, pop)
    }
    return target
  }

  function adapt(action: NavigationAction, state: NavigationState): NavigationAction | null {
    if (action.type === 'RESET' && action.payload) {
      const payload = action.payload as { routes: (Target & { key?: string })[] }
      // A screen that is open already stays as it is: new parameters would lead it back to where it began.
      const isOpen = ({ key }: { key?: string }) => state.routes.some((route) => route.key === key)
      const placed = payload.routes.map((route) =>
        isOpen(route) ? route : { ...route, ...place(route, state) },
      )
      return { ...action, payload: { ...payload, routes: placed } }
    }
    if (!OPENING.includes(action.type)) return action
    const payload = action.payload as Target & { pop?: boolean }
    if (action.type !== 'NAVIGATE' && state.routeNames.includes(payload.name)) return action
    const target = place(payload, state, payload.pop)
    if (!target) return null
    // There is only one set of tabs, so the way to a tab always leads back.
    const isHome = target.name === firstRoute(true)
    return {
      ...action,
      type: 'NAVIGATE',
      payload: { ...payload, ...target, pop: isHome || (payload.pop ?? true) },
    }
  }

  return <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const adapted = adapt(action, state)
      const next = adapted && original.getStateForAction(state, adapted as Action, options)
      if (!next || !LEADING.includes(adapted.type)) return next

      // The way back to a page may lead over work that the member has left. That isn't closed, only what lies above it:
      // the page then moves there. The first one, such as the tabs, can't.
      const work = findUnfinishedBelow(state.routes, action.source)
      const target = next.routes.at(-1)
      if (!work || !target || next.routes.some(({ key }) => key === work.key)) return next
      const kept = original.getStateForRouteFocus(state, work.key)
      if (next.routes.length === 1) {
        // Without a target, the way to the top would end at the first step of the flow that holds the work.
        const leave = { ...adapted, source: work.key, target: state.key }
        tellUnfinished(work.key, () => rootNavigation.dispatch(leave))
        return kept
      }
      const routes = [...kept.routes.filter(({ key }) => key !== target.key), target]
      return { ...kept, routes, index: routes.length - 1 } as State
    },
  })
}

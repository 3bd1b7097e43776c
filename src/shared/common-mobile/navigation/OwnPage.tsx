import {
  CommonActions,
  NavigationContext,
  StackActions,
  TabActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native'
import { useMemo, type ReactNode } from 'react'
import { SessionEndedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { translator } from '@/foundation/texts'
import { FailureContext } from '@/foundation/useSendGuard'
import { speaksNow } from '@/platform/speaksNow'
import type { CommonTextKey } from '../feature'
import { failureText } from '../forms/failures'

const t = translator<CommonTextKey>()

type Page = NavigationProp<ParamListBase>
type Thunk = NavigationAction | ((state: NavigationState) => NavigationAction | null | undefined)

const creators = { ...StackActions, ...TabActions, ...CommonActions }
const CLOSING = ['GO_BACK', 'POP']
const MOVING = ['NAVIGATE', 'PUSH', 'POP_TO', 'POP_TO_TOP', 'RESET', 'JUMP_TO', 'REPLACE', ...CLOSING]

/** One press may take several steps, and the first already puts another page in front. */
let isMoving = false

/** Takes the page out from below whatever lies above it. The first of a stack goes with that stack. */
function closeBelow(navigation: Page, key: string, count = 1) {
  const state = navigation.getState()
  if (state.type !== 'stack') return
  if (state.routes[0]?.key === key) navigation.getParent()?.goBack()
  else navigation.dispatch({ ...StackActions.pop(count), source: key, target: state.key })
}

/**
 * The navigation of one page, which moves the member only while that page is in front. What ends late, such as a
 * request, finds them elsewhere: then the page closes or is replaced where it lies, and what it wanted to open waits
 * until they are back. Once the page is gone, nothing of it moves them.
 */
function keepToPage(navigation: Page, key: string): Page {
  let waiting: NavigationAction | undefined

  const pass = (action: NavigationAction) => {
    isMoving = true
    void Promise.resolve().then(() => (isMoving = false))
    navigation.dispatch(action)
  }

  function openLater(action: NavigationAction) {
    if (!waiting) {
      const stop = navigation.addListener('focus', () => {
        stop()
        if (waiting) pass(waiting)
        waiting = undefined
      })
    }
    waiting = action
  }

  function dispatch(thunk: Thunk) {
    const action = typeof thunk === 'function' ? thunk(navigation.getState()) : thunk
    if (!action) return
    if (!MOVING.includes(action.type)) return navigation.dispatch(action)
    if (navigation.isFocused() || isMoving || speaksNow()) return pass(action)
    // It names the page that it closes.
    if (action.target) return navigation.dispatch(action)
    const { key: target, routes, routeNames } = navigation.getState()
    const { name = '', count } = (action.payload ?? {}) as { name?: string; count?: number }
    if (!routes.some((route) => route.key === key)) return
    if (CLOSING.includes(action.type)) closeBelow(navigation, key, count)
    else if (action.type === 'REPLACE' && routeNames.includes(name))
      navigation.dispatch({ ...action, source: key, target })
    else openLater(action)
  }

  const moves = Object.entries(creators)
    .filter(([name]) => name in navigation)
    .map(([name, create]) => [
      name,
      (...args: unknown[]) => dispatch((create as (...all: unknown[]) => Thunk)(...args)),
    ])
  return { ...navigation, ...Object.fromEntries(moves), dispatch } as Page
}

/** What a navigator hands to a screen. */
export interface ScreenPage {
  navigation: Page
  route: { key: string }
}

/** Tells of what has failed while the member was elsewhere. The page that sent it shows it too, if it is still there. */
function tellIfUnseen(navigation: Page) {
  return async (failure: unknown, sendAgain: () => Promise<boolean>) => {
    if (navigation.isFocused() || failure instanceof SessionEndedError) return
    const retry = async () => {
      if (await sendAgain()) showToast({ message: t('commonMobile:leftPage.sent') })
    }
    showToast({
      variant: 'negative',
      message: failureText(failure, t('commonMobile:leftPage.failed')),
      action: { label: t('app:cta.retry'), onPress: () => void retry() },
      duration: null,
    })
  }
}

/** Stands around each screen of the app. */
export function OwnPage({
  navigation,
  route: { key },
  children,
}: ScreenPage & { children: (navigation: Page) => ReactNode }) {
  const own = useMemo(() => keepToPage(navigation, key), [navigation, key])
  const onFailure = useMemo(() => tellIfUnseen(navigation), [navigation])
  return (
    <NavigationContext value={own}>
      <FailureContext value={onFailure}>{children(own)}</FailureContext>
    </NavigationContext>
  )
}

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
import { useCallback, useEffect, useMemo, type ContextType, type ReactNode } from 'react'
import { SessionEndedError, UnconfirmedError } from '@/api-sdk/core'
import { dropToasts, IsInFrontContext, showToast } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { translator } from '@/foundation/texts'
import { FailureContext, RetryContext } from '@/foundation/useSendGuard'
import { speaksNow } from '@/platform/speaksNow'
import type { CommonTextKey } from '../feature'
import { failureText, forgetFailure, isKept, wasTold } from '../forms/failures'
import { isFileRefused } from '../papers/sending/checkFile'
import { useIsLoggedIn } from '../session/LoginContext'

const t = translator<CommonTextKey>()

type Page = NavigationProp<ParamListBase>
type Thunk = NavigationAction | ((state: NavigationState) => NavigationAction | null | undefined)

const creators = { ...StackActions, ...TabActions, ...CommonActions }
const CLOSING = ['GO_BACK', 'POP']
const MOVING = ['NAVIGATE', 'PUSH', 'POP_TO', 'POP_TO_TOP', 'RESET', 'JUMP_TO', 'REPLACE', ...CLOSING]

/**
 * The second tap of a double one may lead on too, although the first has just led away: on a sheet that is closing, on a
 * link in a sentence, or after a wait.
 */
const DOUBLE_TAP_MS = 500
const moveOf = ({ type, payload }: NavigationAction) => `${type} ${(payload as { name?: string })?.name}`

/** One press may take several steps, and the first already puts another page in front. */
let isMoving = false

/** Takes the page out from below whatever lies above it. The only one of a stack goes with that stack. */
function closeBelow(navigation: Page, key: string, count = 1) {
  const state = navigation.getState()
  if (state.type !== 'stack') return
  const [first, ...above] = state.routes
  if (first?.key !== key) navigation.dispatch({ ...StackActions.pop(count), source: key, target: state.key })
  else if (above.length)
    navigation.dispatch(CommonActions.reset({ ...state, index: above.length - 1, routes: above }))
  else navigation.getParent()?.goBack()
}

/**
 * The navigation of one page, which moves the member only while that page is in front. What ends late, such as a
 * request, finds them elsewhere: then the page closes or is replaced where it lies, and what it wanted to open waits
 * until they are back. Once the page is gone, nothing of it moves them.
 */
function keepToPage(navigation: Page, key: string): Page {
  let waiting: NavigationAction[] = []
  const ledOnAt = new Map<string, number>()

  const pass = (action: NavigationAction) => {
    isMoving = true
    ledOnAt.set(moveOf(action), Date.now())
    void Promise.resolve().then(() => (isMoving = false))
    navigation.dispatch(action)
  }

  function openLater(action: NavigationAction) {
    if (Date.now() - (ledOnAt.get(moveOf(action)) ?? 0) < DOUBLE_TAP_MS) return
    waiting.push(action)
    if (waiting.length > 1) return
    const stop = navigation.addListener('focus', () => {
      stop()
      waiting.forEach(pass)
      waiting = []
    })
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
  route: { key: string; name: string; params?: object }
}

/** By what each page is about: the one that was seen last, which may hold a newer version of what an earlier one sent. */
const lastSeen = new Map<string, Page>()
onSignOut(() => lastSeen.clear())

/**
 * Tells of what has failed while the member was elsewhere, and offers to send the same again. That goes once the page is
 * seen again, since it shows the failure itself and may hold a newer version.
 */
function useTellUnseen({ navigation, route: { name, params } }: ScreenPage) {
  const about = `${name} ${JSON.stringify(params)}`
  const isLoggedIn = useLatest(useIsLoggedIn().isLoggedIn)
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        lastSeen.set(about, navigation)
        dropToasts(about)
      }),
    [navigation, about],
  )

  return useCallback<ContextType<typeof FailureContext>>(
    (failure, { isShown, sendAgain }) => {
      if ((isShown && navigation.isFocused()) || failure instanceof SessionEndedError || wasTold(failure))
        return
      // A sign-in would be tried again with its password, whoever holds the phone by then. What may have arrived isn't
      // for a single press either, and a file that can't be read would be refused like before.
      const isBarred = isKept(failure) || isFileRefused(failure) || failure instanceof UnconfirmedError
      const isSafe = isLoggedIn.current && !isBarred
      const again = isSafe && lastSeen.get(about) === navigation ? sendAgain : undefined
      const retry = async () => {
        if (await again?.()) showToast({ message: t('commonMobile:leftPage.sent') })
      }
      showToast({
        about,
        variant: 'negative',
        message: failureText(failure, t('commonMobile:leftPage.failed')),
        ...(again
          ? { action: { label: t('app:cta.retry'), onPress: () => void retry() }, duration: null }
          : { duration: 8000 }),
      })
    },
    [navigation, about, isLoggedIn],
  )
}

/** Stands around each screen of the app. */
export function OwnPage({ children, ...page }: ScreenPage & { children: (navigation: Page) => ReactNode }) {
  const { navigation, route } = page
  const own = useMemo(() => keepToPage(navigation, route.key), [navigation, route.key])
  return (
    <NavigationContext value={own}>
      <RetryContext value={forgetFailure}>
        <FailureContext value={useTellUnseen(page)}>
          <IsInFrontContext value={navigation.isFocused}>{children(own)}</IsInFrontContext>
        </FailureContext>
      </RetryContext>
    </NavigationContext>
  )
}

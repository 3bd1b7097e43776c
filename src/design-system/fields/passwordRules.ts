import { useEffect, useMemo, useSyncExternalStore } from 'react'
import { Logger } from '@/foundation/logger'
import { observable } from '@/foundation/observable'

type Estimator = (password: string) => { score: 0 | 1 | 2 | 3 | 4 }
type Password = string | null | undefined

// Judging a longer text would stall the typing.
const LONGEST_JUDGED = 64

const TOO_SHORT = { key: 'TOO_SHORT', color: 'negative' } as const
/** By the estimator's score. */
const LEVELS = [
  { key: 'VERY_WEAK', color: 'negative' },
  { key: 'WEAK', color: 'negative' },
  { key: 'OK', color: 'warning' },
  { key: 'GOOD', color: 'positive' },
  { key: 'VERY_GOOD', color: 'positive' },
] as const

const estimator = observable<Estimator | undefined>(undefined)
let loading: Promise<void> | undefined

async function loadEstimator() {
  try {
    const [{ ZxcvbnFactory }, { dictionary, adjacencyGraphs }] = await Promise.all([
      import('@zxcvbn-ts/core'),
      import('@zxcvbn-ts/language-common'),
    ])
    const factory = new ZxcvbnFactory({ dictionary, graphs: adjacencyGraphs })
    estimator.set((password) => ({ score: factory.check(password.slice(0, LONGEST_JUDGED)).score }))
  } catch (error) {
    loading = undefined
    Logger.warn('The password estimator could not be loaded', { error })
  }
}

/** The strength estimator, once its dictionaries have come. They are heavy: ask only where a password is chosen. */
export function useZxcvbn(isNeeded = true) {
  // After every render, so that the next key tries again when the connection had failed.
  useEffect(() => {
    if (isNeeded) loading ??= loadEstimator()
  })
  return useSyncExternalStore(estimator.subscribe, estimator.get)
}

const isPasswordValid = (password: Password) => (password?.length ?? 0) >= 6
const isNewPasswordValid = (password: Password) => (password?.length ?? 0) >= 9

function passwordRules(zxcvbn: Estimator | undefined) {
  // One key press asks about the same text several times.
  let last: { password: string; score: ReturnType<Estimator>['score'] } | undefined

  function getPasswordScore(password: Password) {
    if (!zxcvbn || !password) return undefined
    if (last?.password !== password) last = { password, score: zxcvbn(password).score }
    return last.score
  }

  /** What to say of a new password: the key of its text, and its colour. */
  function getPasswordLevel(password: Password) {
    if (!isNewPasswordValid(password)) return TOO_SHORT
    const score = getPasswordScore(password)
    return score === undefined ? undefined : LEVELS[score]
  }

  const isNewPasswordStrongEnough = (password: Password) => (getPasswordScore(password) ?? 0) > 2

  const isForceWeakPasswordChange = (
    config: { FORCE_WEAK_PASSWORD_CHANGE_ON_LOGIN?: boolean } | undefined,
    password: Password,
  ) =>
    !!config?.FORCE_WEAK_PASSWORD_CHANGE_ON_LOGIN &&
    (!isNewPasswordValid(password) || (!!zxcvbn && !isNewPasswordStrongEnough(password)))

  return {
    zxcvbn,
    getPasswordScore,
    getPasswordLevel,
    isPasswordValid,
    isNewPasswordValid,
    isNewPasswordStrongEnough,
    isForceWeakPasswordChange,
  }
}

/** With `false` the estimator isn't fetched, and only the rules of length can pass. */
export function useLazyPasswordUtils(needsEstimator = true) {
  const zxcvbn = useZxcvbn(needsEstimator)
  return useMemo(() => passwordRules(zxcvbn), [zxcvbn])
}

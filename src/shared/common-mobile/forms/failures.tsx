import { isLost, SessionEndedError, UnconfirmedError } from '@/api-sdk/core'
import { Alert, dropToasts, showToast } from '@/design-system'
import { translator } from '@/foundation/texts'
import type { CommonTextKey } from '../feature'

const t = translator<CommonTextKey>()

/**
 * What a member reads of something that failed. The page's own words may say that nothing was done, which only a refusal
 * proves: without an answer, nobody knows.
 */
export function failureText(failure: unknown, ownWords: string) {
  if (failure instanceof UnconfirmedError) return t('commonMobile:unconfirmed')
  return isLost(failure) ? t('commonMobile:noAnswer') : ownWords
}

const told = new WeakSet<object>()

/** Whoever tells a failure and throws it all the same is heard once. */
export const wasTold = (failure: unknown) => told.has(failure as object)
export const noteTold = (failure: unknown) => void (failure instanceof Object && told.add(failure))

const kept = new WeakSet<object>()

/** What failed waits in a list that offers it again. Offered by the page's notice too, it would be sent twice. */
export const isKept = (failure: unknown) => kept.has(failure as object)
export const noteKept = (failure: unknown) => void (failure instanceof Object && kept.add(failure))

const ABOUT = 'the last try'

/** Another try has begun. If that goes well, nothing else would take the words away. */
export const forgetFailure = () => dropToasts(ABOUT)

/** For what was pressed on a list or a row, which has no place for a message. */
export function tellFailure(failure: unknown, ownWords: string) {
  if (failure instanceof SessionEndedError) return
  noteTold(failure)
  showToast({ about: ABOUT, variant: 'negative', message: failureText(failure, ownWords) })
}

/** Stands beside the button of a form or a page: draws nothing without a failure. */
export function SendFailure({ failure, children }: { failure: unknown; children: string }) {
  if (!failure) return null
  return <Alert variant="negative" description={failureText(failure, children)} />
}

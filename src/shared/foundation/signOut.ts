import { Logger } from './logger'

type Forget = () => unknown

const forgetters = new Set<Forget>()

/** Whatever keeps something of the member in memory, in a file or in the keychain says so here when it loads. */
export function onSignOut(forget: Forget) {
  forgetters.add(forget)
  return () => void forgetters.delete(forget)
}

/** One failure doesn't stop the others. */
export function forgetMember() {
  for (const forget of forgetters) {
    void (async () => forget())().catch((error) => Logger.error('Could not clear data at sign-out', { error }))
  }
}

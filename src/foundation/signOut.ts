import { clearCookies } from '@/platform/cookies'
import { files } from '@/platform/files'
import { Logger } from './logger'

type Forget = () => unknown

const forgetters = new Set<Forget>()

/** Whatever keeps something of the member in memory, in a file or in the keychain says so here when it loads. */
export function onSignOut(forget: Forget) {
  forgetters.add(forget)
  return () => void forgetters.delete(forget)
}

// Files and cookies outlive the process, so they go even when nothing that writes them has loaded since it began.
for (const folder of ['uploads', 'downloads', 'cache'] as const) onSignOut(() => files.empty(folder))
onSignOut(clearCookies)

/** One failure doesn't stop the others. */
export function forgetMember() {
  for (const forget of forgetters) {
    void (async () => forget())().catch((error) =>
      Logger.error('Could not clear data at sign-out', { error }),
    )
  }
}

import { alerts } from '@/platform/alerts'
import { files, type Folder } from '@/platform/files'
import { clearKits } from '@/platform/formerMember'
import { lockGate } from '@/platform/lockGate'
import { notifications } from '@/platform/notifications'
import { memberSecrets, secretsKeptWithPapers } from '@/platform/secretNames'
import { secureStorage } from '@/platform/secureStorage'
import { stepService } from '@/platform/stepService'
import { Logger } from './logger'

interface Ending {
  /** The member didn't ask for it: papers that wait to be sent stay for them, and so do their `secretsKeptWithPapers`. */
  keepsUnsent: boolean
}

type Forget = (ending: Ending) => unknown

const forgetters = new Set<Forget>()

/** Whatever keeps something of the member in memory says so here when it loads. */
export function onSignOut(forget: Forget) {
  forgetters.add(forget)
  return () => void forgetters.delete(forget)
}

/** What a member does on a page of the phone's. A sign-out closes it, and some kits then never answer. */
export const unlessSignedOut = <Answer>(answer: Promise<Answer>, otherwise: Answer) =>
  new Promise<Answer>((resolve, reject) => {
    const stopListening = onSignOut(() => resolve(otherwise))
    answer.then(resolve, reject).finally(stopListening)
  })

// These outlive the process, so they go even when nothing that writes them has loaded since it began.
const folders: { [Name in Folder]: Name } = { uploads: 'uploads', downloads: 'downloads', cache: 'cache' }
for (const folder of Object.values(folders))
  onSignOut(({ keepsUnsent }) => (keepsUnsent && folder === 'uploads' ? undefined : files.empty(folder)))
for (const name of memberSecrets)
  onSignOut(({ keepsUnsent }) =>
    keepsUnsent && secretsKeptWithPapers.includes(name) ? undefined : secureStorage.remove(name),
  )
onSignOut(clearKits)
onSignOut(() => alerts.dismissAll())
onSignOut(lockGate.forgetWaiting)
onSignOut(() => notifications.dismissAll())
onSignOut(() => notifications.cancelScheduled())
onSignOut(() => stepService?.stopStepCounterService())

/** Starts them all at once, and one failure doesn't stop the others. Tells in the end whether all went well. */
export async function forgetMember(ending: Ending = { keepsUnsent: false }) {
  let isComplete = true
  const runs = [...forgetters].map(async (forget) => {
    try {
      await forget(ending)
    } catch (error) {
      isComplete = false
      Logger.error('Could not clear data at sign-out', { error })
    }
  })
  await Promise.all(runs)
  return isComplete
}

import { onSignOut } from '@/foundation/signOut'
import { stepService, type StepCounterServiceConfig } from '@/platform/stepService'

let isStarted = false
// The sign-out itself stops the service.
onSignOut(() => void (isStarted = false))

/** Changes the settings of a service that runs already, without starting it again. */
export async function activateWalkProcessing(config: StepCounterServiceConfig) {
  // Both are called at once, so that a sign-out can't come between them.
  const configured = stepService?.configureStepCounterService(config)
  const started = isStarted ? undefined : stepService?.startStepCounterService()
  isStarted = true
  await Promise.all([configured, started])
}

/** The service outlives the app, so it is also stopped when an earlier run has started it. */
export async function deactivateWalkProcessing() {
  isStarted = false
  await stepService?.stopStepCounterService()
}

/*
 * Gives sample parameters to the two routes that take some, both for a first set-up.
 */
import { sampleRoutes } from '@test/routes/samples'
import { appLock } from './feature'

export const samples = sampleRoutes(appLock, {
  PinCodeCreate: { isEditing: false },
  PinCodeConfirmation: { isEditing: false },
})

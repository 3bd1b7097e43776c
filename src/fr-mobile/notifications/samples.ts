/*
 * Builds the sample routes of the notifications feature, with parameters for MFAPendingOperation.
 */
import { sampleRoutes } from '@test/routes/samples'
import { notifications } from './feature'

export const samples = sampleRoutes(notifications, {
  MFAPendingOperation: { operationId: 'operation-1', description: 'Changer d’IBAN' },
})

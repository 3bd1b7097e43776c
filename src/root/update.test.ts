import { beStore } from '@/be-mobile/store/beStore'
import { esStore } from '@/es-mobile/store/esStore'
import { frStore } from '@/fr-mobile/store/frStore'
import { storage } from '@/foundation/storage'
import { createStore } from '@/shared/common-mobile/store/createStore'

const attempt = {
  id: 'a1',
  createdAt: '2026-12-29 07:00:00.000',
  status: 'failed',
  error: null,
  response: null,
}
const file = { fileUri: 'file:///kivo-uploads/doc_a1.jpg', fileName: 'doc_a1.jpg', mimeType: 'image/jpeg' }
const request = {
  ...attempt,
  kind: 'claim',
  path: '/',
  fields: {},
  papers: [{ ...file, filePostDataName: 'f' }],
}
const paper = {
  ...attempt,
  ...file,
  fileCategory: 'insurance_document',
  postUrl: '/insurance_documents',
  postData: {},
}
const lock = {
  hasPinCode: true,
  isBiometricsEnabled: false,
  isAppLocked: true,
  hasMigrated: true,
  wrongCodes: 0,
}
const written = { exercise: { isFavorite: false, isDone: true, metaData: { answer: 'Sleep' } } }

// As the phones of December 2026 hold it. These lines stay as they are: where one fails, the new field needs a default or
// its store a migration, or the next update deletes unsent papers and takes the lock away.
test.each([
  [frStore, 17, { fileUploads: [paper, request], pinCode: lock, healthExercises: written }],
  [beStore, 0, { fileUploads: [request], pinCode: lock }],
  [esStore, 0, { fileUploads: [request] }],
])('an update keeps what only the phone has (%#)', (store, version, state) => {
  storage.setObject(store.key, { version, state })
  expect(createStore(store).getState()).toMatchObject(state)
})

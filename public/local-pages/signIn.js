// The start page signs a member in as a person would: on a phone that nobody has used, by the app's own form.

/** The chosen languages and what stands for the phone's own settings are nobody's secret. */
const KEPT = /:locale$|^browser:/

const done = (request) =>
  new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result))
    request.addEventListener('error', () => reject(request.error))
  })

/** Emptied, not deleted: deleting would wait for every other tab that has the app open. */
async function emptyDatabase({ name }) {
  const database = await done(indexedDB.open(name))
  for (const store of database.objectStoreNames)
    await done(database.transaction(store, 'readwrite').objectStore(store).clear())
  database.close()
}

/** Forgets whoever used the app before. The app must not be running. */
export async function wipePhone() {
  for (const key of Object.keys(localStorage)) if (!KEPT.test(key)) localStorage.removeItem(key)
  const databases = await indexedDB.databases()
  await Promise.all(databases.filter(({ name }) => name.startsWith('kivo')).map(emptyDatabase))
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 30))

function type(field, text) {
  // React overlooks a value that is set through the field's own property.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(field, text)
  field.dispatchEvent(new Event('input', { bubbles: true }))
}

/** Whoever signs in is asked about notifications. Here the answer is known: they may come. */
const allowNotifications = () => localStorage.setItem('browser:notificationPermission', 'granted')

/** Waits for the sign-in form, fills it in and sends it. A refusal is the form's to show. */
export async function signIn(frame, email, password) {
  allowNotifications()
  const find = (selector) => frame.contentDocument?.querySelector(selector)
  while (frame.isConnected && !find('input[type=password]')) await pause()
  if (!frame.isConnected) return

  const passwordField = find('input[type=password]')
  type(find('input[type=email], input[inputmode=email]'), email)
  type(passwordField, password)
  await pause()
  passwordField.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }))
}

import { openDialog } from './alerts.web'
import type { Biometrics } from './biometrics'
import { keyValueStore } from './keyValueStore'
import { systemWords } from './page.web'

/** With "none" under this key, the page plays a phone that knows no finger. */
const SENSOR_KEY = 'browser:biometrics'

// A page has no sensor: a dialog stands in for the prompt, and whoever sits there accepts or refuses.
export const biometrics: Biometrics = {
  availableType: async () => (keyValueStore.get(SENSOR_KEY) === 'none' ? undefined : 'fingerprint'),
  authenticate: ({ promptMessage, cancelLabel }) =>
    new Promise((resolve) =>
      openDialog('alert', {
        title: promptMessage,
        buttons: [
          { text: systemWords().touchSensor, onPress: () => resolve(true) },
          { text: cancelLabel, style: 'cancel', onPress: () => resolve(false) },
        ],
        cancelable: true,
        onDismiss: () => resolve(false),
      }),
    ),
  hasDeviceLock: async () => true,
  authenticateOwner: (prompt) => biometrics.authenticate(prompt),
}

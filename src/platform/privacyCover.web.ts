import type { PrivacyCover } from './privacyCover'

let isEnabled = false

// A hidden page goes on drawing, so the lock stands before anybody can look and is its own cover.
export const privacyCover: PrivacyCover = {
  setEnabled: (enabled) => void (isEnabled = enabled),
  addListener(_event, listener) {
    const onChange = () => isEnabled && document.hidden && listener()
    document.addEventListener('visibilitychange', onChange)
    return { remove: () => document.removeEventListener('visibilitychange', onChange) }
  },
  hide() {},
  setAlertsHidden() {},
}

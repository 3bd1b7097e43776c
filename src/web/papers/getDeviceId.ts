import { UploadPlatformType } from '@/api-sdk/core'
import { localOrigin, setting } from '@/platform/settings'
import { delay } from '@/foundation/delay'
import { Logger } from '@/foundation/logger'

const PATIENCE_MS = 6000

/** What the service's script and ours share in the page. */
interface Shared {
  __ipqs_promise__?: Promise<string | null>
  __ipqs__?: string
  IPQ?: { Callback(): void }
  /** The script brings it, and then calls back. */
  Startup?: {
    Store(name: string, value: string): void
    AfterResult(listener: (result: { device_id: string }) => void): void
    Init(): void
  }
}
const shared = globalThis as Shared

/** "host=key,host=key". Without the setting, the local server plays the service. */
function keyOf(pageHost: string) {
  const rows = (setting('DEVICE_SCRIPT_KEYS') ?? `${pageHost}=local`).split(',')
  return rows.find((row) => row.startsWith(`${pageHost}=`))?.slice(pageHost.length + 1)
}

function loadScript(address: string, onerror: () => void) {
  const script = Object.assign(document.createElement('script'), { src: address, async: true, onerror })
  document.head.append(script)
}

function ask(): Promise<string | null> | undefined {
  if (shared.__ipqs_promise__) {
    Logger.info('[IPQS] Using ID from previous run')
    return shared.__ipqs_promise__
  }
  const { hostname } = location
  const key = keyOf(hostname)
  if (!key) return undefined
  Logger.info('[IPQS] Config loaded')
  shared.__ipqs_promise__ = new Promise((resolve) => {
    shared.IPQ = {
      Callback() {
        shared.Startup?.Store('platform', UploadPlatformType.Web)
        shared.Startup?.AfterResult(({ device_id: deviceId }) => {
          Logger.info('[IPQS] Resolving call')
          shared.__ipqs__ = deviceId
          resolve(deviceId)
        })
        shared.Startup?.Init()
      },
    }
    Logger.info('[IPQS] Loading external script')
    const host = setting('DEVICE_SCRIPT_HOST') ?? `${localOrigin}/outside/device-script`
    loadScript(`${host}/api/${hostname}/${encodeURIComponent(key)}/device.js`, () => {
      // Without a connection, for instance. The next upload asks again.
      delete shared.__ipqs_promise__
      resolve(null)
    })
  })
  return shared.__ipqs_promise__
}

/**
 * How the service against fraud knows this browser. Nothing when the page's host has no key, null when no answer
 * comes in time: no upload waits longer for it, and none fails for the lack of it.
 */
export async function getDeviceId() {
  Logger.info('[IPQS] Requesting device_id')
  return Promise.race([ask(), delay(PATIENCE_MS).then(() => null)])
}

import { useEffect, useState } from 'react'
import { hostOf } from '@/api-sdk/core/http/hosts'
import { localOrigin, setting } from '@/platform/settings'
import { Logger } from '@/foundation/logger'

// Before the sign-in, production is asked whichever environment is chosen: its answer decides who may choose one.
const PRODUCTION_API = setting('API_KIVO_COM_HOST', { env: 'prod' }) ?? localOrigin

async function ask(url: string, failure: string): Promise<{ ip?: string; trusted?: boolean } | null> {
  try {
    return await (await fetch(url)).json()
  } catch (error) {
    Logger.warn(failure, { error })
    return null
  }
}

/** Whether the phone is on one of the offices' networks. It never fails: without an answer it isn't. */
export async function isTrustedIp(apiHost: string, trustedIps: readonly string[]) {
  const services = `${hostOf(apiHost)}/services`
  const own = await ask(`${services}/get_my_ip`, 'Failed to get public IP')
  if (own?.ip && trustedIps.includes(own.ip)) return true
  return (await ask(`${services}/is_trusted_ip`, 'Failed to check public IP'))?.trusted === true
}

/** False until the answer is there. It asks once for each host. */
export function useIsWhitelisted(trustedIps: readonly string[], apiHost = PRODUCTION_API) {
  const [isWhitelisted, setIsWhitelisted] = useState(false)
  const [ipsAtMount] = useState(trustedIps)
  useEffect(() => {
    void isTrustedIp(apiHost, ipsAtMount).then(setIsWhitelisted)
  }, [apiHost, ipsAtMount])
  return isWhitelisted
}

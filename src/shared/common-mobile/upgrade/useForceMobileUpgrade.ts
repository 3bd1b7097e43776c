import { useEffect, useState } from 'react'
import { hostOf } from '@/api-sdk/core/http/hosts'
import { alerts, type AlertButton } from '@/platform/alerts'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { lockGate } from '@/platform/lockGate'
import { useIsBehindLock, useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useConfig } from '../config/ConfigProvider'
import { useT } from '../typed'

interface Verdict {
  force_upgrade?: boolean
  encourage_upgrade?: boolean
  upgrade_url?: string
}

async function fetchVerdict(host: string, appName: string): Promise<Verdict | null> {
  Logger.debug('Checking for mobile upgrade')
  try {
    const path = [device.os, device.appVersion, appName].map(encodeURIComponent).join('/')
    const verdict: Verdict = await (
      await fetch(`${hostOf(host)}/services/force_mobile_upgrade/${path}`)
    ).json()
    // An error's body is no verdict: it must not lift a forced upgrade.
    if ('force_upgrade' in verdict || 'encourage_upgrade' in verdict) return verdict
  } catch {
    Logger.debug('Checking for mobile upgrade failed')
  }
  return null
}

/** Shows one alert at a time, for the latest verdict. */
function createPrompt(texts: { readonly current: ReturnType<typeof useT> }) {
  let verdict: Verdict = {}
  let isShown = false
  let isDeclined = false

  // Any button closes a system alert, and the store may not open: so a forced one comes straight back.
  function onClosed() {
    isShown = false
    if (verdict.force_upgrade) show()
  }
  function decline() {
    isDeclined = true
    onClosed()
  }
  function update() {
    void links.open(verdict.upgrade_url ?? '')
    onClosed()
  }

  function show() {
    const isForced = Boolean(verdict.force_upgrade)
    // What waits behind the lock is the member's, and a sign-out there drops it.
    if (isShown || lockGate.isClosed()) return
    if (!isForced && (!verdict.encourage_upgrade || isDeclined)) return
    const t = texts.current
    const kind = isForced ? 'forced' : 'encouraged'
    Logger.debug(`Mobile upgrade ${kind}`)
    const later: AlertButton = {
      text: t('commonMobile:mobileVersionUpgrade.cta.later'),
      style: 'cancel',
      onPress: decline,
    }
    alerts.show({
      title: t(`commonMobile:mobileVersionUpgrade.${kind}.title`),
      message: t(`commonMobile:mobileVersionUpgrade.${kind}.message`),
      buttons: [
        ...(isForced ? [] : [later]),
        { text: t('commonMobile:mobileVersionUpgrade.cta.update'), onPress: update },
      ],
      cancelable: !isForced,
      onDismiss: isForced ? onClosed : decline,
    })
    isShown = true
  }

  return {
    show,
    showFor(latest: Verdict) {
      verdict = latest
      show()
    },
  }
}

/** Asks the server, at start and at each return, whether this version must or should be replaced. */
export function useForceMobileUpgrade(appName: string) {
  const host = useConfig().API_KIVO_COM_HOST
  const texts = useLatest(useT())
  const [prompt] = useState(() => createPrompt(texts))
  const isLocked = useIsBehindLock()

  useEffect(() => {
    if (!isLocked) prompt.show()
  }, [isLocked, prompt])

  useEffect(() => {
    let isCurrent = true
    async function check() {
      const verdict = await fetchVerdict(host, appName)
      if (verdict && isCurrent) prompt.showFor(verdict)
    }
    void check()
    const stopWatching = appState.onReturn(check)
    return () => {
      isCurrent = false
      stopWatching()
    }
  }, [host, appName, prompt])
}

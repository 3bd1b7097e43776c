import { showToast } from '@/design-system'
import { openMailApp } from '@/platform/mailApp'
import { useT } from '../typed'

/** Gives nothing where no mail app can be opened: leave its button out there. */
export function useOpenInbox() {
  const t = useT()
  if (!openMailApp) return undefined
  const open = openMailApp
  return async () => {
    const isOpen = await open({ cancel: t('app:cta.cancel') })
    if (!isOpen) showToast({ variant: 'negative', message: t('onboarding:openInbox.none') })
  }
}
